import type { TableClass } from "../TableBase";
import { TItem } from "../TableConfig";

/** Rule for the content of one table. */
export interface Rule {
	table: TableClass;
	description: string;
	/** Returns the faults in the table, as row keys or short descriptions. */
	faults: () => (string | number)[];
}

type Column<Row> = keyof Row & string;

/** Creates a rule: `holds` must return true for every row. */
export function rule<Row>(table: TableClass<Row>, description: string, holds: (row: Row) => boolean): Rule {
	return ruleForRows(table, description, (row) => (holds(row) ? [] : [""]));
}

/** Creates a rule: each number in the column must be a key of the table `target`. The number `none` is also allowed. */
export function idRule<Row>(table: TableClass<Row>, column: Column<Row>, target: TableClass, none?: number): Rule {
	const description = `${column} must hold keys of ${target.mName}`;
	return ruleForRows(table, description, (row) => missingKeys([row[column]].flat(2) as number[], target, none));
}

/** Creates a rule: all items in the column must exist in `TItem`. */
export function amountRule<Row>(table: TableClass<Row>, column: Column<Row>): Rule {
	return ruleForRows(table, `${column} must hold ids of items in TItem`, (row) => {
		const numbers = [row[column]].flat(2) as number[];
		return missingKeys(
			numbers.filter((_, i) => i % 2 === 0),
			TItem,
		);
	});
}

/** Creates a rule: the table must have rows with these keys. */
export function rowRule(table: TableClass, description: string, keys: () => (string | number)[]): Rule {
	return { table, description, faults: () => keys().filter((key) => !table.getConfig(key)) };
}

/**
 * Creates a rule: the table must have exactly one row for each member of the enum, with the member's name in `column`.
 */
export function enumRule<Row>(table: TableClass<Row>, column: Column<Row>, members: object): Rule {
	const memberEntries = () => Object.entries(members).filter(([name]) => Number.isNaN(Number(name)));
	const faults = () => [
		...memberEntries().flatMap(([name, id]) =>
			table.getConfig(id)?.[column] === name ? [] : [`${id} is missing or is not ${name}`],
		),
		...Object.keys(table.GetTables()).filter((key) => !memberEntries().some(([, id]) => String(id) === key)),
	];
	return { table, description: "the table must match its enum", faults };
}

/**
 * Creates a rule: new rows must be added at the end of the table. Otherwise saved progress would count for the wrong
 * rows. `last` is the table's present last key, `count` its present number of rows.
 */
export function growthRule(table: TableClass, last: number, count: number): Rule {
	const faults = () => {
		const keys = Object.keys(table.GetTables()).map(Number);
		const known = keys.filter((key) => key <= last).length;
		if (known !== count) return [`must have ${count} rows up to key ${last}, not ${known}`];
		return keys.length > count
			? [`ends at key ${keys.at(-1)}: write the new last key and number of rows in tableRules.ts`]
			: [];
	};
	return { table, description: "new rows must come last, or saved progress goes to other rows", faults };
}

/** Returns the whole numbers from `first` to `last`, both included. */
export const range = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, i) => first + i);

/** Ids of the stores. */
export const STORES = range(1, 8);
/** Ids of the caves. */
export const CAVES = range(12, 15);

function ruleForRows<Row>(
	table: TableClass<Row>,
	description: string,
	findFaults: (row: Row) => (string | number)[],
): Rule {
	const faults = () =>
		Object.entries(table.GetTables()).flatMap(([key, row]) => {
			const wrong = findFaults(row);
			return wrong.length ? [`${key} ${wrong}`.trim()] : [];
		});
	return { table, description, faults };
}

/**
 * Returns the keys that are missing in the table `target`. The number `none` is always allowed. Returns an empty list
 * if `target` has no rows, because `tableFaults` reports empty tables.
 */
function missingKeys(keys: number[], target: TableClass, none?: number): number[] {
	return target.count ? keys.filter((key) => key !== none && !target.getConfig(key)) : [];
}
