/*
 * Generates binding classes from the prefabs and keeps the generated files in step with them. The
 * prefabs are loaded as real modules through Vite, turned into file texts in memory and compared
 * with the files on disk. After that the tool either writes and deletes files or, for a check,
 * reports the differences. Any fault prevents both and makes the process fail.
 */
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { dirname, resolve } from "node:path";
import { type Plugin, runnerImport } from "vite";
import { bindingFile, FOLDERS, type GeneratedFile, WRITTEN_BY } from "./Bindings/bindingFile";
import { classModules } from "./Bindings/classModules";

/**
 * Writes a class for each prefab that binds nodes or components. With "--check", only reports the classes that are out
 * of date.
 */
export default async function writeBindings([option]: string[]): Promise<void> {
	// The prefabs' modules use the "@" alias and may import bindings that don't exist yet. The
	// alias and the plugin given here let them load all the same.
	const { module } = await runnerImport<typeof import("./Bindings/readPrefabs")>("/tools/Bindings/readPrefabs.ts", {
		root: process.cwd(),
		resolve: { alias: { "@": resolve("src") } },
		plugins: [withoutMissingBindings],
	});
	const moduleOf = classModules();
	// A prefab that no longer binds anything yields no file here, so its former binding counts as
	// old below.
	const bound = module.prefabs.filter(({ fields }) => fields.length > 0);
	const bindings = bound.map((prefab) => bindingFile(prefab, moduleOf));
	const faults = [...module.faults, ...findDuplicates(bindings)];
	for (const fault of faults) console.error(fault);

	const changed = bindings.filter(({ path, text }) => !existsSync(path) || readFileSync(path, "utf8") !== text);
	const old = findGenerated().filter((path) => !bindings.some((file) => file.path === path));
	// With faults nothing is written or deleted, so the existing bindings stay as they are until
	// the prefabs are corrected.
	if (faults.length > 0) process.exitCode = 1;
	else if (option === "--check") reportOutdated([...changed.map(({ path }) => path), ...old]);
	else {
		changed.forEach(write);
		for (const path of old) rmSync(path);
	}
	console.log(`${module.prefabs.length} prefabs built, ${bindings.length} of them with bindings.`);
}

/** Replaces missing binding files with an empty module. Otherwise prefabs that import a missing file could not load. */
const withoutMissingBindings: Plugin = {
	name: "without-missing-bindings",
	enforce: "pre",
	async resolveId(source, importer, options) {
		if (!/Behaviors?$/.test(source)) return null;
		// `skipSelf` keeps this hook from calling itself without end. If no other resolver finds
		// the file, the made-up id leads to the empty module in `load`. The "\0" at its start is
		// the Rollup convention for modules that aren't files.
		return (await this.resolve(source, importer, { ...options, skipSelf: true })) ?? "\0missing-binding";
	},
	load: (id) => (id === "\0missing-binding" ? "" : null),
};

function findDuplicates(files: GeneratedFile[]): string[] {
	const paths = files.map(({ path }) => path);
	// Keeps every repeated path after its first appearance: a, b, a gives one message for a, and
	// three equal paths give two messages.
	const duplicates = paths.filter((path, index) => paths.indexOf(path) !== index);
	return duplicates.map((path) => `Two prefabs need the same binding ${path}. Rename one of the prefabs.`);
}

/**
 * The result decides what may be deleted, so it includes only files that start with the
 * generator's mark. Handwritten files in the same folders are left alone.
 */
function findGenerated(): string[] {
	const files = FOLDERS.filter(existsSync).flatMap((folder) => readdirSync(folder).map((file) => `${folder}/${file}`));
	return files.filter((path) => path.endsWith(".ts") && readFileSync(path, "utf8").startsWith(WRITTEN_BY));
}

function reportOutdated(paths: string[]): void {
	if (paths.length === 0) return;

	console.error(`Generated files are out of date: ${paths.join(", ")}. Run \`npm run tool tools/bindings.ts\`.`);
	// Sets the exit code instead of ending the process, so the summary is still printed.
	process.exitCode = 1;
}

function write({ path, text }: GeneratedFile): void {
	mkdirSync(dirname(path), { recursive: true });
	writeFileSync(path, text);
	console.log(`wrote ${path}`);
}
