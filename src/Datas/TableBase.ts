/** Rows by their keys: whole numbers ascending first, then texts as they stand in the file. */
export type RowMap<Row> = Record<string | number, Row>;

/** What a data file holds: tables by name. */
export type Tables = Record<string, RowMap<unknown>>;

/** The base of one table's class, with rows of its own. They are loaded once at start-up and never changed. */
export function TableBase<Row>(name: string) {
	return class Table {
		static mName = name;
		static table: RowMap<Row> = {};
		static count = 0;

		static init(rows: RowMap<Row>): void {
			Table.table = rows;
			Table.count = Object.keys(rows).length;
		}

		/** The row of a key; 1 and "1" are the same key. */
		static getConfig(key: string | number): Row | undefined {
			return Table.table[key];
		}

		/** The row of a key that must be there. */
		static row(key: string | number): Row {
			const row = Table.table[key];
			if (row === undefined) throw new Error(`${name} has no row ${key}`);
			return row;
		}

		static GetTables(): RowMap<Row> {
			return Table.table;
		}

		/** The rows that pass, in the order of the table. */
		static Select(passes?: (row: Row) => boolean): Row[] {
			return passes ? Object.values(Table.table).filter(passes) : [];
		}
	};
}

export type TableClass<Row = unknown> = ReturnType<typeof TableBase<Row>>;
