import { BFW } from "@/Core/BaseFrameWork/BFW";
import type { JsonAsset } from "@/Engine/Assets/JsonAsset";
import { TableTool } from "./TableConfig";

/** Tables that are needed to create the save data of a new player. */
export const FIRST_SAVE_TABLES = [
	"TMonsterArena",
	"TBuilding",
	"TAchievementInfo",
	"TNoviceTask",
	"TSevenTarget",
	"TPlayerLevelTask",
];

/** Returns the names of the tables in `FIRST_SAVE_TABLES` that have no rows. */
export function emptyFirstSaveTables(): string[] {
	return FIRST_SAVE_TABLES.filter((name) => !TableTool.tableInfo.get(name)?.count);
}

/** Loads the data tables when the game starts. */
export class JsonReader {
	/**
	 * Loads all tables. Rejects if a table in `FIRST_SAVE_TABLES` is empty, because the game would save incomplete data
	 * for a new player.
	 */
	static async Init(): Promise<void> {
		await TableTool.InitTable(JsonReader.LoadRes);

		const empty = emptyFirstSaveTables();
		if (empty.length) throw new Error(`配置表没有数据，游戏不能开始：${empty.join("、")}。请检查资源包 jsons。`);
	}

	static LoadRes(file: string, kind: typeof JsonAsset): Promise<JsonAsset | null> {
		return BFW.LoadMgr.AsyncLoadAsset("jsons", file, kind);
	}
}
