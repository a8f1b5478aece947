import { JsonAsset } from "@/Engine/Assets/JsonAsset";
import { engine } from "@/Engine/Running";
import { DATA_FILES } from "./dataFiles";
import { readTextTables } from "./readTextTables";
import type { TableClass, Tables } from "./TableBase";

/** Loads a data file. Returns null or undefined if the file cannot be loaded. */
export type FileSource = (file: string, kind: typeof JsonAsset) => Promise<JsonAsset | null | undefined>;

/** List of all tables. Fills the tables from the data files. */
export class TableTool {
	/** Tables by their names. */
	static readonly tableInfo = new Map<string, TableClass>();

	/** Class decorator that adds a table to the list of all tables. */
	static RegirsterTable(_table: TableClass, context: ClassDecoratorContext<TableClass>): void {
		context.addInitializer(function () {
			TableTool.tableInfo.set(this.mName, this);
		});
	}

	/** Loads all data files. If a file is missing, logs an error and continues. */
	static async InitTable(source: FileSource): Promise<void> {
		for (const file of DATA_FILES) {
			const asset = await source(file, JsonAsset);
			if (asset) TableTool.InitJson(asset.json as Tables);
			else engine.platform.console.error(`不存在配置表:${file}`);
		}
	}

	static InitJson(tables: Tables): void {
		for (const [name, rows] of Object.entries(tables)) {
			const table = TableTool.tableInfo.get(name);
			if (table) table.init(rows);
			else engine.platform.console.error(`不存在表的类结构:${name}`);
		}
	}

	/** Fills the tables from a text. `readTextTables` describes the format. */
	static InitTxt(text: string): void {
		TableTool.InitJson(readTextTables(text));
	}

	static Select<Row>(table: TableClass<Row>, passes?: (row: Row) => boolean): Row[] {
		return table.Select(passes);
	}
}
