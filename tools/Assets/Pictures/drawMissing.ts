import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readdirSync, rmSync } from "node:fs";
import { drawPictures } from "./drawPictures";
import type { PlacedPicture } from "./gatherArt";
import type { Order, Piece } from "./Order";
import { pictureFonts } from "./pictureFonts";
import { svgOf } from "./svgOf";

const FOLDER = ".cache/pictures";
/**
 * Version of the drawing code. Raise this number when the drawing code has changed, so that all pictures are drawn
 * again.
 */
const VERSION = 4;

/**
 * Draws the pictures that are not in the cache yet, and deletes cached pictures that are not needed any more. Returns
 * the cached file of each picture, by the picture's path.
 */
export async function drawMissing(pictures: PlacedPicture[]): Promise<Map<string, string>> {
	const files = new Map<string, string>();
	const orders = new Map<string, Omit<Order, "fontFiles">>();
	mkdirSync(FOLDER, { recursive: true });
	for (const picture of pictures) {
		const { path, density } = picture;
		const svg = svgOf(picture, path);
		const piece = pieceOf(picture, svg);
		files.set(path, piece.file);
		if (existsSync(piece.file)) continue;

		const order = orders.get(`${density} ${svg}`) ?? { name: path, svg, density, pieces: [] };
		if (!order.pieces.some(({ file }) => file === piece.file)) order.pieces.push(piece);
		orders.set(`${density} ${svg}`, order);
	}
	const fontFiles = await pictureFonts([...orders.values()].map(({ svg }) => svg));
	await drawPictures([...orders.values()].map((order) => ({ ...order, fontFiles })));
	removeAllBut(new Set(files.values()));
	return files;
}

function pieceOf({ density, border, part }: PlacedPicture, svg: string): Piece {
	// Borders are measured from the edge of the whole picture, so its transparent margin must stay.
	const whole = border !== undefined || part !== undefined;
	const look = [VERSION, density, whole, part, svg].join(" ");
	return { whole, part, file: `${FOLDER}/${createHash("sha1").update(look).digest("hex").slice(0, 20)}` };
}

function removeAllBut(files: Set<string>): void {
	for (const name of readdirSync(FOLDER)) if (!files.has(`${FOLDER}/${name}`)) rmSync(`${FOLDER}/${name}`);
}
