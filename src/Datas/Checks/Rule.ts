import type { TableClass } from "../TableBase";
import { TItem } from "../TableConfig";

/** Rule for the content of one table. */
export interface Rule {
	table: TableClass;
	what: string;
	/** Returns the keys of the rows that break the rule. A key can be followed by a description of the fault. */
	faults: () => (string | number)[];
}

type Column<Row> = keyof Row & string;

/** Creates a rule: `holds` must return true for every row. */
export function rule<Row>(table: TableClass<Row>, what: string, holds: (row: Row) => boolean): Rule {
	return ofRows(table, what, (row) => (holds(row) ? [] : [""]));
}

/**
 * Creates a rule: the numbers in the column must be keys of the table `target`. The column holds one number or a list.
 * `none` is a number that is allowed although no row has this key.
 */
export function ids<Row>(table: TableClass<Row>, column: Column<Row>, target: TableClass, none?: number): Rule {
	const what = `${column} names ${target.mName}`;
	return ofRows(table, what, (row) => lost([row[column]].flat(2) as number[], target, none));
}

/** Creates a rule: the items in the column must exist. The column holds one amount or a list of amounts. */
export function amounts<Row>(table: TableClass<Row>, column: Column<Row>): Rule {
	return ofRows(table, `${column} names TItem`, (row) => {
		const numbers = [row[column]].flat(2) as number[];
		return lost(
			numbers.filter((_, i) => i % 2 === 0),
			TItem,
		);
	});
}

/** Creates a rule: the table must have rows with these keys. */
export function has(table: TableClass, what: string, keys: () => (string | number)[]): Rule {
	return { table, what, faults: () => keys().filter((key) => !table.getConfig(key)) };
}

/**
 * Creates a rule: the table must have exactly one row for each member of the enum, with the member's name in the
 * column.
 */
export function mirrors<Row>(table: TableClass<Row>, column: Column<Row>, members: object): Rule {
	const named = () => Object.entries(members).filter(([name]) => Number.isNaN(Number(name)));
	const faults = () => [
		...named().flatMap(([name, id]) => (table.getConfig(id)?.[column] === name ? [] : [`${id} for ${name}`])),
		...Object.keys(table.GetTables()).filter((key) => !named().some(([, id]) => String(id) === key)),
	];
	return { table, what: "has one row for each member of its enum", faults };
}

/**
 * Creates a rule: new rows must be added after the last row. Saved progress belongs to positions in the table, so a row
 * in between would give the progress to other rows. `last` is the last known key, `count` is the number of known rows.
 */
export function growsAtItsEnd(table: TableClass, last: number, count: number): Rule {
	const faults = () => {
		const keys = Object.keys(table.GetTables()).map(Number);
		const known = keys.filter((key) => key <= last).length;
		if (known !== count) return [`has ${known} rows up to ${last} instead of ${count}`];
		return keys.length > count ? [`now ends at ${keys.at(-1)}, which tableRules.ts doesn't know yet`] : [];
	};
	return { table, what: "grows only at its end, or saved progress goes to other rows", faults };
}

/** Returns the whole numbers from `first` to `last`, both included. */
export const range = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, i) => first + i);

function ofRows<Row>(table: TableClass<Row>, what: string, faultsOf: (row: Row) => (string | number)[]): Rule {
	const faults = () =>
		Object.entries(table.GetTables()).flatMap(([key, row]) => {
			const wrong = faultsOf(row);
			return wrong.length ? [`${key} ${wrong}`.trim()] : [];
		});
	return { table, what, faults };
}

/**
 * Returns the keys that are missing in the table `target`. Returns nothing if that table is empty: otherwise every row
 * that refers to the table would be reported, and not only the empty table.
 */
function lost(keys: number[], target: TableClass, none?: number): number[] {
	return target.count ? keys.filter((key) => key !== none && !target.getConfig(key)) : [];
}
