import buildAssets from "../tools/assets";
import { holds, type Row, tableOf } from "./Row";

const FILES = import.meta.glob<() => Row[] | Promise<Row[]>>("./*.bench.ts", { import: "default" });

/** Measures one theme after the other and prints the speed table. A name, such as "nodes", picks a theme. */
export default async function main([theme = ""]: string[]): Promise<void> {
	await buildAssets();
	const rows: Row[] = [];
	for (const [file, load] of Object.entries(FILES)) {
		if (!file.includes(theme)) continue;
		const measure = await load();
		rows.push(...(await measure()));
	}
	console.log(tableOf(rows));
	if (!rows.every(holds)) process.exitCode = 1;
}
