import { execFile } from "node:child_process";
import { promisify } from "node:util";
import buildAssets from "../tools/assets";
import { holds, type Row, tableOf } from "./Row";

const FILES = import.meta.glob<() => Row[] | Promise<Row[]>>("./*.bench.ts", { import: "default" });
const THEMES = Object.keys(FILES).map((file) => file.slice(2, -".bench.ts".length));

/** Measures one theme after the other and prints the speed table. A name, such as "nodes", picks a theme. */
export default async function main([theme, format]: string[]): Promise<void> {
	if (theme && !THEMES.includes(theme))
		throw new Error(`There is no theme "${theme}"; there are ${THEMES.join(", ")}.`);
	if (format === "json") {
		console.log(JSON.stringify(await measure(theme)));
		return;
	}
	await buildAssets();
	const rows: Row[] = [];
	for (const one of theme ? [theme] : THEMES) rows.push(...(await measureApart(one)));
	console.log(tableOf(rows));
	if (!rows.every(holds)) process.exitCode = 1;
}

async function measure(theme: string): Promise<Row[]> {
	const load = await FILES[`./${theme}.bench.ts`]();
	return load();
}

/** In a process of its own: a game is alone in its process, and no theme spoils the machine code of another. */
async function measureApart(theme: string): Promise<Row[]> {
	const { stdout } = await promisify(execFile)(process.execPath, ["tools/run.mjs", "bench/main.ts", theme, "json"]);
	return JSON.parse(stdout.trimEnd().split("\n").at(-1) as string);
}
