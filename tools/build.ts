import { copyFileSync } from "node:fs";
import sharp from "sharp";
import { build } from "vite";
import buildAssets from "./assets";

/** Builds the game as static files and writes them to the folder. Deletes the folder's old content. */
export default async function buildGame([folder = "dist"]: string[]): Promise<void> {
	await buildAssets();
	await build({ build: { outDir: folder, emptyOutDir: true } });
	await drawMoreGames(`${folder}/gdyx.c97e3.png`);
	copyFileSync("THIRD-PARTY-NOTICES.md", `${folder}/THIRD-PARTY-NOTICES.md`);
}

/** Draws the picture for the "more games" button on Pemrick. Does nothing for other platforms. */
async function drawMoreGames(file: string): Promise<void> {
	const { LAUNCH_Environment, LAUNCH_Platform } = process.env;
	if (LAUNCH_Environment !== "2" || LAUNCH_Platform !== "3") return;

	const board = `<svg width="290" height="80"><rect width="290" height="80" rx="40" fill="#ffd35a"/></svg>`;
	const lantern = await sharp("art/Icons/red-paper-lantern.svg", { density: 180 }).resize(64, 64).toBuffer();
	const lanterns = [40, 113, 186].map((left) => ({ input: lantern, left, top: 8 }));
	await sharp(Buffer.from(board)).composite(lanterns).png().toFile(file);
}
