import { BFW } from "@/Core/BaseFrameWork/BFW";
import type { JsonAsset } from "@/Engine/Assets/JsonAsset";
import { TableTool } from "./TableConfig";

/** A new player's save data is made from these; made without their rows it would be broken for good. */
export const FIRST_SAVE_TABLES = [
	"TMonsterArena",
	"TBuilding",
	"TAchievementInfo",
	"TNoviceTask",
	"TSevenTarget",
	"TPlayerLevelTask",
];

/** The names of those that have no rows. */
export function missingForFirstSave(): string[] {
	return FIRST_SAVE_TABLES.filter((name) => !TableTool.tableInfo.get(name)?.count);
}

/** Loads the configuration at the start of the game. */
export class JsonReader {
	/** Rejects, and so stops the start before anything is saved, when a table is missing that the first save needs. */
	static async Init(): Promise<void> {
		await TableTool.InitTable(JsonReader.LoadRes);

		const empty = missingForFirstSave();
		if (empty.length) throw new Error(`配置表没有数据，游戏不能开始：${empty.join("、")}。请检查资源包 jsons。`);
	}

	static LoadRes(file: string, kind: typeof JsonAsset): Promise<JsonAsset | null> {
		return BFW.LoadMgr.AsyncLoadAsset("jsons", file, kind);
	}
}
