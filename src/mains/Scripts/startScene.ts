import { engine } from "@/Engine/Running";
import { Node } from "@/Engine/Scene/Node";
import { addInputCheck } from "./addInputCheck";
import { GameSetting } from "./GameSetting";
import { LaunchSetting } from "./LaunchSetting";
import { Main } from "./Main";
import "./GameProgress_Init";
import "./GameProgress_InitSDK";
import "./GameProgress_LoadRemoteAsset";
import "./WinLaunch";
import "./WinLaunchBehavior";

/** Creates the first nodes of the scene. The component `Main` then starts the game. */
export function openStartScene(): void {
	new Node("[Game]").setParent(engine.scene.canvas); // parent of the town, behind all windows
	const start = new Node("Start");
	start.addComponent(LaunchSetting);
	start.addComponent(GameSetting);
	start.addComponent(Main);
	start.setParent(engine.scene.canvas);
	addInputCheck();
}
