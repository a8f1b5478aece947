/*
 * Draws the pictures under a path prefix on one contact sheet, each with a caption. `drawAll`
 * renders them into a temporary folder and reads them back as raw pixels in the same order. The
 * sheet is then filled row by row from the left, and its height follows from the last row.
 */
import { mkdirSync, mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import sharp, { type OverlayOptions } from "sharp";
import { type Cutout, readCutout } from "./Assets/Pictures/Cutout";
import { drawPictures } from "./Assets/Pictures/drawPictures";
import { gatherArt, type PlacedPicture, picturesOf } from "./Assets/Pictures/gatherArt";
import { pictureFonts } from "./Assets/Pictures/pictureFonts";
import { svgOf } from "./Assets/Pictures/svgOf";

const WIDTH = 1500;
const GAP = 12;
/**
 * Height kept free below a picture: the caption takes 18 pixels and starts 2 below the picture.
 */
const CAPTION = 22;
/** Default scale, in pixels per design unit. */
const DENSITY = 1.5;

/**
 * Draws all pictures whose paths begin with the prefix on one sheet in `.looks/`:
 * `npm run tool tools/sheet.ts Images/UI/Button`
 * A number after the prefix sets the pixels per design unit.
 */
export default async function drawSheet([prefix = "", density = `${DENSITY}`]: string[]): Promise<void> {
	const pictures = picturesOf(gatherArt()).filter(({ path }) => path.startsWith(prefix));
	if (pictures.length === 0) throw new Error(`No picture's path begins with "${prefix}".`);

	const images = await drawAll(pictures, Number(density));
	const layers: OverlayOptions[] = [];
	let [left, top, rowHeight] = [GAP, GAP, 0];
	for (const [index, { width, height, pixels }] of images.entries()) {
		const room = Math.max(width, 150);
		// Starts a new row when the picture doesn't fit. Pictures 400 wide begin at 12, 424 and
		// 836; the fourth would reach 1648, so it wraps. The check against `GAP` keeps a picture
		// wider than the sheet from leaving an empty row.
		if (left + room > WIDTH && left > GAP) [left, top, rowHeight] = [GAP, top + rowHeight + GAP, 0];
		layers.push({ input: pixels, raw: { width, height, channels: 4 }, left, top });
		layers.push({ input: caption(pictures[index]), left, top: top + height + 2 });
		left += room + GAP;
		rowHeight = Math.max(rowHeight, height + CAPTION);
	}

	// Slashes would name folders, so `Images/UI/Button` becomes `Images-UI-Button.png`. An empty
	// prefix gives `all.png`.
	const file = `.looks/${prefix.replaceAll("/", "-") || "all"}.png`;
	mkdirSync(".looks", { recursive: true });
	// Grows the sheet if a single picture is wider than it.
	const width = Math.max(WIDTH, ...images.map((image) => image.width + 2 * GAP));
	const ground = { width, height: top + rowHeight + GAP, channels: 3, background: "#cfe3b4" } as const;
	await sharp({ create: ground }).composite(layers).png().toFile(file);
	console.log(`${pictures.length} pictures are drawn on ${file}`);
}

async function drawAll(pictures: PlacedPicture[], density: number): Promise<Cutout[]> {
	const folder = mkdtempSync(`${tmpdir()}/sheet-`);
	const drawings = pictures.map((picture) => svgOf(picture, picture.path));
	const fontFiles = await pictureFonts(drawings);
	const orders = pictures.map(({ path, part }, index) => {
		const piece = { file: `${folder}/${index}`, whole: true, part };
		return { name: path, svg: drawings[index], density, fontFiles, pieces: [piece] };
	});
	try {
		await drawPictures(orders);
		return orders.map(({ pieces: [{ file }] }) => readCutout(file));
	} finally {
		// Runs after the pixels have been read, and also if drawing fails.
		rmSync(folder, { recursive: true });
	}
}

function caption({ path, size, border }: PlacedPicture): Buffer {
	const name = path.split("/").at(-1);
	const label = `${name} ${size.join("x")}${border ? ` [${border}]` : ""}`;
	return Buffer.from(
		`<svg xmlns="http://www.w3.org/2000/svg" width="${Math.max(150, label.length * 7)}" height="18"><text y="13" font-size="12" font-family="sans-serif" fill="#333">${label}</text></svg>`,
	);
}
