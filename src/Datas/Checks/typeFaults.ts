import { execFile } from "node:child_process";
import { existsSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { fileURLToPath } from "node:url";
import { pathOfDataFile } from "../tablesFromDisk";
import { TABLES_OF_FILES } from "./tablesOfFiles";

const at = (path: string) => fileURLToPath(new URL(path, import.meta.url));

/** Checks the data files against the interfaces of their tables, with the TypeScript compiler. Returns the faults. */
export async function typeFaults(): Promise<string[]> {
	const folder = mkdtempSync(join(tmpdir(), "tables-"));
	try {
		for (const [file, tables] of Object.entries(TABLES_OF_FILES)) writeAsCode(folder, file, tables);
		const project = { extends: at("../../../tsconfig.json"), compilerOptions: { types: [] }, include: [folder] };
		writeFileSync(join(folder, "tsconfig.json"), JSON.stringify(project));
		return (await compile(folder)).flatMap(describe);
	} finally {
		rmSync(folder, { recursive: true });
	}
}

function writeAsCode(folder: string, file: string, tables: readonly string[]): void {
	const path = pathOfDataFile(file);
	if (!existsSync(path)) return;
	const type = tables.map((table) => `${table}: Record<string, T.${table}Row>`).join("; ");
	const head = `import type * as T from "${at("../TableConfig")}"; export const tables: { ${type} } = `;
	mkdirSync(folder, { recursive: true });
	writeFileSync(join(folder, `${file}.ts`), head + readFileSync(path, "utf8"));
}

function compile(folder: string): Promise<string[]> {
	const compiler = at("../../../node_modules/typescript/bin/tsc");
	const options = ["--noEmit", "--pretty", "false", "-p", folder];
	return new Promise((resolve, reject) => {
		execFile(process.execPath, [compiler, ...options], { cwd: folder, maxBuffer: 2 ** 26 }, (error, out) => {
			// An error with output means that the compiler has found faults. An error without output means that the compiler
			// did not run.
			if (error && !out) reject(error);
			else resolve(out.split("\n"));
		});
	});
}

/**
 * Turns an error line of the compiler into a text that names the file, the table and the row. Returns an empty list for
 * all other lines.
 */
function describe(line: string): string[] {
	const [, file, row, message] = /^([^./(]+)\.ts\((\d+),\d+\): error TS\d+: (.*)/.exec(line) ?? [];
	if (!file) return [];
	const lines = readFileSync(pathOfDataFile(file), "utf8").split("\n").slice(0, Number(row));
	const table = lines.findLast((text) => /^\s*"T\w+": \{/.test(text))?.trim();
	return [`${file} line ${row}, ${table} ${lines.at(-1)?.trim().slice(0, 40)}: ${message}`];
}
