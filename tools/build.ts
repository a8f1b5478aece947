import { copyFileSync, rmSync } from "node:fs";
import { build } from "vite";
import buildAssets from "./assets";

/** Builds the game as static files into the folder. */
export default async function buildGame([folder = "dist"]: string[]): Promise<void> {
	await buildAssets();
	await build({ build: { outDir: folder, emptyOutDir: true } });
	rmSync(`${folder}/sheets`, { recursive: true, force: true }); // pictures for whoever works on the game
	copyFileSync("THIRD-PARTY-NOTICES.md", `${folder}/THIRD-PARTY-NOTICES.md`);
}
