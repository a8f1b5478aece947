import { readdirSync, readFileSync } from "node:fs";
import { findUpwardImports } from "./layers";
import { findEarlyUses } from "./loading";
import { type Problem, readModules, type Sources } from "./Module";

/** Tests and the gallery. `findProblems` does not check these files. */
const MAY_IMPORT_ANY_FILE = /\.test\.tsx?$|^src\/gallery/i;

/** Returns the places that break the rules for imports. More rules for imports are in biome.json. */
export function findProblems(sources: Sources): Problem[] {
	const modules = readModules(new Map([...sources].filter(([path]) => !MAY_IMPORT_ANY_FILE.test(path))));
	const upward = findUpwardImports(modules.values());
	// One upward import can cause many early uses. Those would hide the real mistake.
	return upward.length > 0 ? upward : findEarlyUses(modules);
}

export default function main(): void {
	const files = readdirSync("src", { recursive: true, encoding: "utf8" })
		.filter((file) => /\.tsx?$/.test(file))
		.map((file) => `src/${file.replaceAll("\\", "/")}`);
	const problems = findProblems(new Map(files.map((path) => [path, readFileSync(path, "utf8")])));

	for (const { path, line, message } of problems) console.error(`${path}:${line} ${message}`);
	console.log(`${files.length} files checked, ${problems.length} problems found.`);
	if (problems.length > 0) process.exitCode = 1;
}
