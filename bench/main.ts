import { execFile } from "node:child_process";
import { rmSync } from "node:fs";
import { promisify } from "node:util";
import buildAssets from "../tools/assets";
import { buildThemes } from "./buildThemes";
import { isWithinLimits, type Row, tableOf } from "./Row";
import { themes } from "./themes";

/** Measures all themes, or only the given theme, such as "nodes". Prints the speed table. */
export default async function main([theme]: string[]): Promise<void> {
	const names = [...themes.keys()];
	if (theme && !names.includes(theme)) throw new Error(`There is no theme "${theme}", only ${names.join(", ")}.`);
	await buildAssets();
	const folder = await buildThemes();
	const rows: Row[] = [];
	try {
		for (const name of theme ? [theme] : names) rows.push(...(await measureApart(folder, name)));
	} finally {
		rmSync(folder, { recursive: true });
	}
	console.log(tableOf(rows));
	if (!rows.every(isWithinLimits)) process.exitCode = 1;
}

/** Measures a theme in a separate process, because only one game can run in a process. */
async function measureApart(folder: string, theme: string): Promise<Row[]> {
	const { stdout } = await promisify(execFile)(process.execPath, [`${folder}/theme.js`, theme]);
	return JSON.parse(stdout.trimEnd().split("\n").at(-1) as string);
}
