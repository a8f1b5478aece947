import { mkdirSync, mkdtempSync } from "node:fs";
import { pathToFileURL } from "node:url";
import { build, type Plugin } from "vite";

/** Some code finds its files from its own address, which it would lose in a bundle. */
const keepAddresses: Plugin = {
	name: "keep-addresses",
	transform: (code, id) => code.replaceAll("import.meta.url", JSON.stringify(pathToFileURL(id).href)),
};

/**
 * All themes as one program for Node, built like the game that people play: modules that are loaded one by one reach each
 * other through detours, and a town of them takes a quarter more time. Gives the program's folder.
 */
export async function buildThemes(): Promise<string> {
	mkdirSync(".cache", { recursive: true });
	const outDir = mkdtempSync(".cache/bench-"); // in the project, so that it finds the packages
	await build({
		logLevel: "error",
		plugins: [keepAddresses],
		build: { ssr: "bench/theme.ts", outDir, copyPublicDir: false },
	});
	return outDir;
}
