import type { RowMap, Tables } from "./TableBase";

/**
 * Reads tables from a text. Each table begins with "##" and its name. The second line contains the columns, such as
 * "id:Int". The third line is ignored. All other lines are rows, with tabs between the cells. The first cell is the key
 * of the row.
 */
export function readTextTables(text: string): Tables {
	const tables: Tables = {};
	for (const block of text.split("##").slice(1)) {
		const [name, header = "", , ...lines] = block.split("\r\n");
		tables[name] = readRows(header.split("\t"), lines);
	}
	return tables;
}

function readRows(columns: string[], lines: string[]): RowMap<unknown> {
	const rows: RowMap<unknown> = {};
	for (const line of lines) {
		if (!line) continue;
		const cells = line.split("\t");
		const row: Record<string, unknown> = {};
		for (const [position, column] of columns.entries()) {
			if (!column) continue;
			const [field, type] = column.split(":");
			row[field] = convert(cells[position], type);
		}
		rows[cells[0]] = row;
	}
	return rows;
}

function convert(cell: string | undefined, type: string | undefined): unknown {
	switch (type) {
		case "Int":
		case "Float":
			return cell ? Number.parseFloat(cell) : 0;
		case "Bool":
			return Boolean(cell && Number.parseInt(cell, 10));
		case "String":
			return cell;
		default:
			return cell ? JSON.parse(cell) : undefined;
	}
}
