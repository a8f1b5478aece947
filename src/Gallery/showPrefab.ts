import { LoadSimpleAssets } from "@/Components/Assets/LoadSimpleAssets";
import { Button } from "@/Components/Button/Button";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { BFW_UI } from "@/Core/BaseFrameWork/UI/BFW_UI";
import { Sound } from "@/Engine/Audio/Sound";
import { startBrowserEngine } from "@/Engine/Browser/startBrowserEngine";
import { Prefab } from "@/Engine/Prefab/Prefab";
import { engine } from "@/Engine/Running";
import { content } from "./content";

/** Shows one prefab in the middle of the screen, with all that the game's start would have made ready for it. */
export async function showPrefab(holder: HTMLElement, path: string): Promise<void> {
	document.title = `${path} · 灯火镇`;
	await startBrowserEngine(holder, content);
	await BFW.Create();
	await prepareCommonAssets();

	const [, bundle, name] = path.match(/^([^/]+)\/(.+)$/) ?? [];
	const prefab = await BFW.LoadMgr.AsyncLoadAsset(bundle, name, Prefab);
	const node = prefab?.instantiate();
	if (!node) return;

	// What has no size of its own is a window or a page. Windows that it opens lie above it.
	if (node.width === 0) BFW_UI.AddWidgetComponent(node);
	node.setParent(engine.scene.canvas, 0);
}

async function prepareCommonAssets(): Promise<void> {
	const [tap] = await Promise.all([
		BFW.LoadMgr.ResourceBundle.AsyncLoadAsset("Audios/tap_screen", Sound),
		LoadSimpleAssets(),
	]);
	Button.SetDefaultAudioClip(null, tap);
	Button.RegisterPlayAudioFunc((name) => BFW.AudioMgr.PlayEffect(name));
}
