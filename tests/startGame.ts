import { BFW } from "@/Core/BaseFrameWork/BFW";
import { MVCS } from "@/Core/MVVM/QKL_MVVM";
import { SDK } from "@/Core/SDK/SDK";
import { EditorSDK } from "@/Core/SDK/Webs/Editor/EditorSDK";
import { type FileSource, TableTool } from "@/Datas/TableTool";
import { engine } from "@/Engine/Running";
import { Node } from "@/Engine/Scene/Node";
import { EnumPrefabUrl } from "@/Logics/Defines/EnumPrefabUrl";
import { UpdateAdRegisterFunc } from "@/Logics/GameProgresses/UpdateAdRegisterFunc";
import { Managers } from "@/Logics/Managers/Managers";
import { RegisterModels } from "@/Logics/MVCS/RegisterModels";
import { addInputCheck } from "@/mains/Scripts/addInputCheck";
import { EnumEnvironmentType, EnumWebPlatformType } from "@/mains/Scripts/Define_Launch";
import { GameProgress_Init } from "@/mains/Scripts/GameProgress_Init";
import { GameSetting } from "@/mains/Scripts/GameSetting";
import { LaunchSetting } from "@/mains/Scripts/LaunchSetting";
import { SDKConfig } from "@/mains/Scripts/SDKConfig";

/**
 * Starts the game without launch window, login and town. Resolves when the tables, the server and the models are ready.
 */
export async function startGame(tables: FileSource): Promise<void> {
	BFW.Create();
	const init = new GameProgress_Init();
	init.CloseBFWDebug();
	init.InitUIConfig();
	openSettings();
	await openPlatform();
	await TableTool.InitTable(tables);
	Managers.Create();
	Managers.FlutterMsgMgr.SetCenterMsgPrefabUrl(EnumPrefabUrl.eCenterFlutterMsg);
	Managers.ADMgr.IsOpenAD = false; // The game then gives the reward immediately, without showing an ad.
	UpdateAdRegisterFunc();
	await Managers.NetMgr.SyncPlayerData();
	await Managers.NetMgr.Sync();
	RegisterModels();
	await MVCS.Create();
	Managers.NetMgr.StoreStartCopies();
}

/** Adds the nodes of the start scene that the game needs, for example the node with the settings. */
function openSettings(): void {
	// Must be behind all windows, because this node contains the town.
	new Node("[Game]").setParent(engine.scene.canvas, 0);
	const start = new Node("Start");
	start.addComponent(LaunchSetting);
	start.addComponent(GameSetting);
	start.setParent(engine.scene.canvas);
	addInputCheck();
}

function openPlatform(): Promise<void> {
	const { Web } = EnumEnvironmentType;
	const { Editor } = EnumWebPlatformType;
	SDK.RegisterSDK(Web, Editor, new EditorSDK());
	return SDK.Init(Web, Editor, new SDKConfig());
}
