/*
 * Builds the developer tools in the town. The console goes into the global `gm` first, because
 * `WinGm` runs its commands through that variable. The command panel follows, and the `WinGm`
 * prefab comes last. The imports without names are there only for what their modules do when they
 * load.
 */
import GMComponent from "@/Components/GMComponent/GMComponent";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Picture } from "@/Engine/Pictures/Picture";
import { Sprite } from "@/Engine/Pictures/Sprite";
import { Prefab } from "@/Engine/Prefab/Prefab";
import { engine } from "@/Engine/Running";
import { EnumPrefabUrl } from "@/Logics/Defines/EnumPrefabUrl";
import { commandList } from "./commandList";
import { GM } from "./GM";
import "@/Logics/Windows/Behavior/WinTestBehavior";
import "@/Logics/Windows/ItemBehavior/WinTest_CarItemBehavior";
import "@/Logics/Windows/UI/WinTest";

/** Adds the developer tools to the running game: the console, its two panels and the sample window. */
export async function openTools(): Promise<void> {
	gm = new GM();
	await createCommandPanel(gm);
	const prefab = await BFW.LoadMgr.ResourceBundle.AsyncLoadAsset(EnumPrefabUrl.eWinGm, Prefab);
	prefab?.instantiate().setParent(engine.scene.canvas);
}

/** Creates the panel with all console commands, and the button that opens the panel. */
async function createCommandPanel(console: GM): Promise<void> {
	const { ResourceBundle } = BFW.LoadMgr;
	const [body, face] = await Promise.all([
		ResourceBundle.AsyncLoadAsset("WindowItems/GMPanel", Prefab),
		ResourceBundle.AsyncLoadAsset("Images/UI/Button/round_green", Picture),
	]);
	// Without the prefab there is neither a list nor a button to open it, but `openTools` still
	// adds the other panel.
	if (!body) return;

	GMComponent.Create();
	const { Panel, Btn } = GMComponent.sGM as GMComponent;
	Object.assign(Btn.node.getComponent(Sprite) as Sprite, { picture: face });
	// Places the button relative to the middle of the canvas. For a width of 750, x is 50 - 375 =
	// -325, which is 50 from the left edge.
	GMComponent.SetComponentPosition(Btn, { x: 50 - engine.scene.canvas.width / 2, y: 110 }, { x: 92, y: 92 });
	Panel.Button_Open = Btn.node;
	Panel.TakeBody(body.instantiate());
	Panel.CreateCMD({ cmds: commandList(console) });
	Panel.ClickUpClose();
}
