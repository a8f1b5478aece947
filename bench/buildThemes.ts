import { mkdirSync, mkdtempSync } from "node:fs";
import { pathToFileURL } from "node:url";
import { build, type Plugin } from "vite";

/** Replaces `import.meta.url` with the address of the source file, because the built program is in another folder. */
const keepAddresses: Plugin = {
	name: "keep-addresses",
	transform: (code, id) => code.replaceAll("import.meta.url", JSON.stringify(pathToFileURL(id).href)),
};

/** Builds the benchmarks for Node, bundled like the released game. Returns the folder of the built program. */
export async function buildThemes(): Promise<string> {
	mkdirSync(".cache", { recursive: true });
	const outDir = mkdtempSync(".cache/bench-"); // Inside the project, so that Node finds the packages.
	await build({
		logLevel: "error",
		plugins: [keepAddresses],
		build: { ssr: "bench/theme.ts", outDir, copyPublicDir: false },
	});
	return outDir;
}
