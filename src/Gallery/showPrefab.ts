import { BFW } from "@/Core/BaseFrameWork/BFW";
import { BFW_UI } from "@/Core/BaseFrameWork/UI/BFW_UI";
import { startBrowserEngine } from "@/Engine/Browser/startBrowserEngine";
import { MemoryStorage } from "@/Engine/Headless/MemoryStorage";
import { Prefab } from "@/Engine/Prefab/Prefab";
import { engine } from "@/Engine/Running";
import { content } from "./content";
import { prepareCommonAssets } from "./prepareCommonAssets";

/** Shows a single prefab in the middle of the screen. Saves nothing. */
export async function showPrefab(holder: HTMLElement, path: string): Promise<void> {
	document.title = `${path} · 灯火镇`;
	await startBrowserEngine(holder, content);
	engine.platform.storage = new MemoryStorage();
	await BFW.Create();
	await prepareCommonAssets();

	const [, bundle, name] = path.match(/^([^/]+)\/(.+)$/) ?? [];
	const prefab = await BFW.LoadMgr.AsyncLoadAsset(bundle, name, Prefab);
	const node = prefab?.instantiate();
	if (!node) return;

	// A node without a size is a window or a page, which must fill the screen.
	if (node.width === 0) BFW_UI.AddWidgetComponent(node);
	node.setParent(engine.scene.canvas, 0); // Must be the first child, so that windows appear in front of a page.
}
