import type { TableClass } from "../TableBase";
import { TItem } from "../TableConfig";

/** Something that must hold for a table. */
export interface Rule {
	table: TableClass;
	what: string;
	/** The keys for which it doesn't, with what is wrong where that helps. */
	faults: () => (string | number)[];
}

type Column<Row> = keyof Row & string;

/** Something that must hold for every row. */
export function rule<Row>(table: TableClass<Row>, what: string, holds: (row: Row) => boolean): Rule {
	return ofRows(table, what, (row) => (holds(row) ? [] : [""]));
}

/** The column's numbers, alone or in a list, are keys of another table; `none` is the number that names no row. */
export function ids<Row>(table: TableClass<Row>, column: Column<Row>, target: TableClass, none?: number): Rule {
	const what = `${column} names ${target.mName}`;
	return ofRows(table, what, (row) => lost([row[column]].flat(2) as number[], target, none));
}

/** The column's amounts, alone or in a list, are of items that exist. */
export function amounts<Row>(table: TableClass<Row>, column: Column<Row>): Rule {
	return ofRows(table, `${column} names TItem`, (row) => {
		const numbers = [row[column]].flat(2) as number[];
		return lost(
			numbers.filter((_, i) => i % 2 === 0),
			TItem,
		);
	});
}

/** The table has these rows. */
export function has(table: TableClass, what: string, keys: () => (string | number)[]): Rule {
	return { table, what, faults: () => keys().filter((key) => !table.getConfig(key)) };
}

/** The rows are the members of an enum, each with its name in the column. */
export function mirrors<Row>(table: TableClass<Row>, column: Column<Row>, members: object): Rule {
	const named = () => Object.entries(members).filter(([name]) => Number.isNaN(Number(name)));
	const faults = () => [
		...named().flatMap(([name, id]) => (table.getConfig(id)?.[column] === name ? [] : [`${id} for ${name}`])),
		...Object.keys(table.GetTables()).filter((key) => !named().some(([, id]) => String(id) === key)),
	];
	return { table, what: "has one row for each member of its enum", faults };
}

/** Saved progress goes by a row's place in the table, so rows are only ever added behind the last one. */
export function growsAtItsEnd(table: TableClass, last: number, count: number): Rule {
	const faults = () => {
		const keys = Object.keys(table.GetTables()).map(Number);
		const known = keys.filter((key) => key <= last).length;
		if (known !== count) return [`has ${known} rows up to ${last} instead of ${count}`];
		return keys.length > count ? [`now ends at ${keys.at(-1)}, which tableRules.ts doesn't know yet`] : [];
	};
	return { table, what: "grows only at its end, or saved progress goes to other rows", faults };
}

/** The last number belongs to it. */
export const range = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, i) => first + i);

function ofRows<Row>(table: TableClass<Row>, what: string, faultsOf: (row: Row) => (string | number)[]): Rule {
	const faults = () =>
		Object.entries(table.GetTables()).flatMap(([key, row]) => {
			const wrong = faultsOf(row);
			return wrong.length ? [`${key} ${wrong}`.trim()] : [];
		});
	return { table, what, faults };
}

/** That a table has no rows is told once, not by every row that names one. */
function lost(keys: number[], target: TableClass, none?: number): number[] {
	return target.count ? keys.filter((key) => key !== none && !target.getConfig(key)) : [];
}
