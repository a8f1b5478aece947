import { BFW } from "@/Core/BaseFrameWork/BFW";
import { TBuilding, THero, TMonster } from "@/Datas/TableConfig";
import { Picture } from "@/Engine/Pictures/Picture";
import { Prefab } from "@/Engine/Prefab/Prefab";
import { EnumPrefabUrl, EnumWindowType } from "../Defines/Define_Global";
import type { StorageData_Monster } from "../Managers/NetManager/NetDataStructure";
import { NetManager } from "../Managers/NetManager/NetManager";

/**
 * What the town begins with comes while the player is still at the launch window. The town itself asks for one thing
 * after the other, and each would wait for the network. Resolves when all has come or failed; the town asks for that again.
 */
export async function SendForTown(): Promise<void> {
	const { ResourceBundle } = BFW.LoadMgr;
	const containers = [
		"Games/Container/GameContainer",
		"Games/Container/HeroContainer",
		"Games/Container/MonsterContainer",
	];
	const windows = [EnumWindowType.eHudTop, EnumWindowType.eHud].map((key) => `Windows/${key}`);
	const tasks = ["NewPlayerTaskItem", "ChestTaskItem"].map((item) => `WindowItems/hud/${item}`);
	const signs = TBuilding.Select(({ icon }) => icon !== "").map(({ icon }) => icon);
	const heroes = THero.Select(() => true).map(({ hero_prefab }) => hero_prefab);
	// On a slow connection they share its width: who comes through the gate later doesn't keep the town waiting.
	await Promise.all([
		ResourceBundle.AsyncLoadAssets([...containers, EnumPrefabUrl.eGameBuildItem, EnumPrefabUrl.eDieEffect], Prefab),
		ResourceBundle.AsyncLoadAssets([...windows, ...tasks], Prefab),
		ResourceBundle.AsyncLoadAssets(signs, Picture),
	]);
	await ResourceBundle.AsyncLoadAssets([...heroes, ...monstersOfTown()], Prefab);
}

/** A new player's first sight of the town is the story that opens there. */
export function SendForStory(): void {
	BFW.LoadMgr.ResourceBundle.AsyncLoadAsset(`Windows/${EnumWindowType.eGameCG}`, Prefab);
}

/** The bodies of those that the device remembers: a beginner has none, and their pictures are large. */
function monstersOfTown(): string[] {
	const { LOCAL_KEY_PROPERTY, REPLACE_PLAYER_UID, REPLACE_PROPERTY } = NetManager;
	const key = LOCAL_KEY_PROPERTY.replace(REPLACE_PLAYER_UID, "").replace(REPLACE_PROPERTY, "monster");
	const { monsterDic } = BFW.LocalStorageMgr.SyncLoad<Partial<StorageData_Monster>>(key) ?? {};
	const bodies = Object.keys(monsterDic ?? {}).flatMap((id) => TMonster.getConfig(id)?.monster_prefab ?? []);
	return [...new Set(bodies)];
}
