/*
 * Joins the rule lists and applies to a table those that name it. The result is a list of readable
 * faults, empty if the table follows its rules.
 */
import type { TableClass } from "../TableBase";
import { TableTool } from "../TableConfig";
import { GUIDE_RULES } from "./guideRules";
import { ID_RULES } from "./idRules";
import { TABLE_RULES } from "./tableRules";
import { TASK_RULES } from "./taskRules";
import { TOWN_RULES } from "./townRules";

const RULES = [...TABLE_RULES, ...ID_RULES, ...TOWN_RULES, ...TASK_RULES, ...GUIDE_RULES];

/** Returns the faults of a table, such as "TBuilding 3 999: output_item must hold keys of TItem". */
export function tableFaults(name: string): string[] {
	const table = TableTool.tableInfo.get(name) as TableClass;
	// Stops here for an empty table. The id rules accept any key while their target is empty, so
	// this message is what reveals it.
	if (!table.count) return [`${name} has no rows`];

	// Relies on field order: the first field of a row must be its id.
	const misfiled = Object.entries(table.GetTables() as Record<string, object>)
		.filter(([key, row]) => String(Object.values(row)[0]) !== key)
		.map(([key]) => `${name} ${key}: the first field must be equal to the key`);
	const broken = RULES.filter((rule) => rule.table === table).flatMap(({ description, faults }) =>
		faults().map((fault) => `${name} ${fault}: ${description}`),
	);
	return [...misfiled, ...broken];
}
