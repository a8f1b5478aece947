/** Rows by their keys. Loops visit rows with number keys in ascending order, not in the order of the file. */
export type RowMap<Row> = Record<string | number, Row>;

/** Content of a data file: tables by name. */
export type Tables = Record<string, RowMap<unknown>>;

/** Returns a new base class for one table. Tables with the same base class would share their rows. */
export function TableBase<Row>(name: string) {
	return class Table {
		static mName = name;
		static table: RowMap<Row> = {};
		static count = 0;

		static init(rows: RowMap<Row>): void {
			Table.table = rows;
			Table.count = Object.keys(rows).length;
		}

		/** Returns the row with this key. Returns undefined if there is none. 1 and "1" are the same key. */
		static getConfig(key: string | number): Row | undefined {
			return Table.table[key];
		}

		/** Returns the row with this key. Throws an error if there is none. */
		static row(key: string | number): Row {
			const row = Table.table[key];
			if (row === undefined) throw new Error(`the table ${name} has no row with the key ${key}`);
			return row;
		}

		static rows(): Row[] {
			return Object.values(Table.table);
		}

		static GetTables(): RowMap<Row> {
			return Table.table;
		}

		/** Returns the rows for which `passes` returns true. Returns an empty list if `passes` is missing. */
		static Select(passes?: (row: Row) => boolean): Row[] {
			return passes ? Object.values(Table.table).filter(passes) : [];
		}
	};
}

export type TableClass<Row = unknown> = ReturnType<typeof TableBase<Row>>;
