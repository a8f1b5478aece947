import { LoadSimpleAssets, LoadTextPictures } from "@/Components/Assets/LoadSimpleAssets";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumWindowType, TGuideRole, THero, TMonster } from "@/Datas/TableConfig";
import { Prefab } from "@/Engine/Prefab/Prefab";
import { GUIDE_WINDOWS, HUD_WINDOWS } from "@/Logics/Defines/hudAndGuideWindows";
import { EnumPrefabUrl } from "../Defines/EnumPrefabUrl";
import { knownHeroesOf } from "../Managers/NetManager/knownHeroesOf";
import { knownMonstersOf } from "../Managers/NetManager/knownMonstersOf";
import { StorageData_Guide, StorageData_Hero, StorageData_Monster } from "../Managers/NetManager/NetDataStructure";
import { NetManager } from "../Managers/NetManager/NetManager";
import { RecoverData } from "../Managers/NetManager/RecoverData";

/** Id of the guide that follows the opening story. */
const GUIDE_AFTER_STORY = 502000;

/** Loads the opening story in advance, if the player has not seen the story yet. */
export async function PreloadStory(): Promise<void> {
	const isOver = readSavedSection("guide", new StorageData_Guide()).curRecordMainGuideIdList.includes(
		GUIDE_AFTER_STORY,
	);
	if (!isOver) await BFW.LoadMgr.ResourceBundle.AsyncLoadAsset(`Windows/${EnumWindowType.eGameCG}`, Prefab);
}

/** Loads the files that the town needs first. Otherwise, the town would load them one after the other. */
export async function PreloadTown(): Promise<void> {
	await PreloadStory(); // first, because parallel downloads would delay the story on a slow connection
	const { ResourceBundle } = BFW.LoadMgr;
	const { eGameContainer, eHeroContainer, eMonsterContainer, eGameBuildItem } = EnumPrefabUrl;
	const windows = HUD_WINDOWS.map((key) => `Windows/${key}`);
	const tasks = ["NewPlayerTaskItem", "ChestTaskItem"].map((item) => `WindowItems/hud/${item}`);
	const prefabs = [
		eGameContainer,
		eHeroContainer,
		eMonsterContainer,
		eGameBuildItem,
		...windows,
		...tasks,
		...prefabsOfTown(),
	];
	await Promise.all([LoadSimpleAssets(), ResourceBundle.AsyncLoadAssets(prefabs, Prefab)]);
}

/** Loads the guide's windows and characters. A new player needs them directly after the story. */
export async function PreloadGuide(): Promise<void> {
	const windows = GUIDE_WINDOWS.map((key) => `Windows/${key}`);
	const speakers = TGuideRole.rows().map(({ prefab_role }) => prefab_role);
	await BFW.LoadMgr.ResourceBundle.AsyncLoadAssets([...windows, ...speakers], Prefab);
}

/** Loads the prefabs of all heroes, and the pictures that texts can contain. Called after the town has opened. */
export async function PreloadHeroes(): Promise<void> {
	const heroes = THero.rows().map(({ hero_prefab }) => hero_prefab);
	await Promise.all([BFW.LoadMgr.ResourceBundle.AsyncLoadAssets(heroes, Prefab), LoadTextPictures()]);
}

/** Returns the paths of the prefabs for the heroes and monsters in the save data, and for their death animation. */
function prefabsOfTown(): string[] {
	const heroes = knownHeroesOf(readSavedSection("hero", new StorageData_Hero()));
	const monsters = knownMonstersOf(readSavedSection("monster", new StorageData_Monster()));
	const prefabs = new Set([
		...heroes.map(({ tid }) => THero.row(tid).hero_prefab),
		...monsters.map(({ tid }) => TMonster.row(tid).monster_prefab),
	]);
	return prefabs.size > 0 ? [...prefabs, EnumPrefabUrl.eDieEffect] : [];
}

/** Returns a section of the stored save data. Missing or damaged values are replaced by the values of `fresh`. */
function readSavedSection<T extends object>(property: string, fresh: T): T {
	const { LOCAL_KEY_PROPERTY, REPLACE_PLAYER_UID, REPLACE_PROPERTY } = NetManager;
	const key = LOCAL_KEY_PROPERTY.replace(REPLACE_PLAYER_UID, "").replace(REPLACE_PROPERTY, property);
	RecoverData(BFW.LocalStorageMgr.SyncLoad(key), fresh);
	return fresh;
}
