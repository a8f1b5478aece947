import { mkdirSync, mkdtempSync } from "node:fs";
import { pathToFileURL } from "node:url";
import { build, type Plugin } from "vite";

/**
 * Replaces `import.meta.url` with the address of the source file. Some code finds other files by this address, and
 * would search in the folder of the bundle otherwise.
 */
const keepAddresses: Plugin = {
	name: "keep-addresses",
	transform: (code, id) => code.replaceAll("import.meta.url", JSON.stringify(pathToFileURL(id).href)),
};

/**
 * Builds all themes into one program for Node, and returns the folder of the program. The game for players is bundled
 * in the same way. With separately loaded modules, a town would need about a quarter more time.
 */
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
