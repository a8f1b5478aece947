import { LoadSimpleAssets, LoadTextPictures } from "@/Components/Assets/LoadSimpleAssets";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumWindowType, TGuideRole, THero, TMonster } from "@/Datas/TableConfig";
import { Prefab } from "@/Engine/Prefab/Prefab";
import { EnumPrefabUrl } from "../Defines/EnumPrefabUrl";
import { guestsOf } from "../Managers/NetManager/guestsOf";
import { monstersOf } from "../Managers/NetManager/monstersOf";
import { StorageData_Guide, StorageData_Hero, StorageData_Monster } from "../Managers/NetManager/NetDataStructure";
import { NetManager } from "../Managers/NetManager/NetManager";
import { RecoverData } from "../Managers/NetManager/RecoverData";

/** The guide's part that follows the story. */
const AFTER_STORY = 502000;

/** A new player's first sight of the town is the story that opens there. */
export async function SendForStory(): Promise<void> {
	const isOver = remembered("guide", new StorageData_Guide()).curRecordMainGuideIdList.includes(AFTER_STORY);
	if (!isOver) await BFW.LoadMgr.ResourceBundle.AsyncLoadAsset(`Windows/${EnumWindowType.eGameCG}`, Prefab);
}

/**
 * What the town begins with comes while the player is still at the launch window. The town itself asks for one thing
 * after the other, and each would wait for the network.
 */
export async function SendForTown(): Promise<void> {
	await SendForStory(); // on a slow connection they would share its width
	const { ResourceBundle } = BFW.LoadMgr;
	const containers = [
		"Games/Container/GameContainer",
		"Games/Container/HeroContainer",
		"Games/Container/MonsterContainer",
	];
	const windows = [EnumWindowType.eHudTop, EnumWindowType.eHud].map((key) => `Windows/${key}`);
	const tasks = ["NewPlayerTaskItem", "ChestTaskItem"].map((item) => `WindowItems/hud/${item}`);
	const things = [...containers, EnumPrefabUrl.eGameBuildItem, ...windows, ...tasks, ...bodiesOfTown()];
	await Promise.all([LoadSimpleAssets(), ResourceBundle.AsyncLoadAssets(things, Prefab)]);
}

/** Those who lead a new player: they speak as soon as the story is over. */
export async function SendForSpeakers(): Promise<void> {
	const windows = [EnumWindowType.eGuideDialog, EnumWindowType.eGuidePoint].map((key) => `Windows/${key}`);
	const speakers = TGuideRole.Select(() => true).map(({ prefab_role }) => prefab_role);
	await BFW.LoadMgr.ResourceBundle.AsyncLoadAssets([...windows, ...speakers], Prefab);
}

/** Those who will come through the gate, and the pictures among texts: the town doesn't wait for them. */
export async function SendForGuests(): Promise<void> {
	const heroes = THero.Select(() => true).map(({ hero_prefab }) => hero_prefab);
	await Promise.all([BFW.LoadMgr.ResourceBundle.AsyncLoadAssets(heroes, Prefab), LoadTextPictures()]);
}

/** Of those that the device remembers: a beginner has none, and their pictures are large. */
function bodiesOfTown(): string[] {
	const heroes = guestsOf(remembered("hero", new StorageData_Hero()));
	const monsters = monstersOf(remembered("monster", new StorageData_Monster()));
	const bodies = new Set([
		...heroes.map(({ tid }) => THero.row(tid).hero_prefab),
		...monsters.map(({ tid }) => TMonster.row(tid).monster_prefab),
	]);
	return bodies.size > 0 ? [...bodies, EnumPrefabUrl.eDieEffect] : [];
}

/** A part of the player's data as the device has it. Damaged or missing, it must not hold up the start. */
function remembered<T extends object>(property: string, fresh: T): T {
	const { LOCAL_KEY_PROPERTY, REPLACE_PLAYER_UID, REPLACE_PROPERTY } = NetManager;
	const key = LOCAL_KEY_PROPERTY.replace(REPLACE_PLAYER_UID, "").replace(REPLACE_PROPERTY, property);
	RecoverData(BFW.LocalStorageMgr.SyncLoad(key), fresh);
	return fresh;
}
