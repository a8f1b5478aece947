import { readdirSync, readFileSync } from "node:fs";
import { findUpwardImports } from "./layers";
import { findEarlyUses } from "./loading";
import { type Problem, readModules, type Sources } from "./Module";

/** Tests and the gallery enter anywhere. */
const GOES_ANYWHERE = /\.test\.tsx?$|^src\/gallery/i;

/** The rules on imports that Biome has no words for. The others stand in biome.json. */
export function findProblems(sources: Sources): Problem[] {
	const modules = readModules(new Map([...sources].filter(([path]) => !GOES_ANYWHERE.test(path))));
	const upward = findUpwardImports(modules.values());
	return upward.length > 0 ? upward : findEarlyUses(modules); // one import upwards makes many files depend on each other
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
