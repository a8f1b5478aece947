import { type Art, darker, each, inFolder, lighter, linear, PALETTE, type Picture, QUALITY } from "../Kit";
import { areaWithLine, type Box, box, plainBox, SHADE } from "./box";
import { smallWindow } from "./smallWindow";

const SHEET: Box = { x: 0, y: 0, width: 48, height: 48, radius: 16 };

/** Parts of windows, such as the wooden frame with paper and the ribbon for the title. */
export default {
	group: "UI",
	isNeverEnlarged: true,
	pictures: inFolder("Images/UI/Window", {
		frame: { size: [200, 200], border: [68, 68, 68, 72], draw: frame },
		ribbon: { size: [424, 108], border: [96, 0, 96, 0], draw: ribbon },
		paper: { size: [80, 80], border: [26, 26, 26, 30], draw: () => paper("#fffaf0", "#ffedc8") },
		paper_dark: { size: [80, 80], border: [26, 26, 26, 30], draw: () => paper("#f3d9a6", "#e8c68a") },
		dialog: { size: [96, 96], border: [36, 36, 36, 40], draw: smallWindow },
		well: { size: [48, 48], border: [20, 20, 20, 20], draw: well },
		veil: { size: [48, 48], border: [20, 20, 20, 20], draw: () => plainBox(SHEET, "#fffaf0", 0.88) },
		shade: { size: [48, 48], border: [20, 20, 20, 20], draw: () => plainBox(SHEET, SHADE, 0.62) },
		picture_frame: { size: [64, 64], border: [26, 26, 26, 26], draw: pictureFrame },
		picture_cut: { size: [64, 64], border: [26, 26, 26, 26], draw: pictureCut },
		line: { size: [60, 4], border: [20, 0, 20, 0], draw: line },
		...Object.fromEntries(QUALITY.map((colour, quality) => [`band_${quality}`, band(colour)])),
	}),
} satisfies Art;

/**
 * Draws a wooden frame with paper inside. The lines in the wood are only in the corners, because the sides are
 * stretched.
 */
function frame(): string {
	const wood = { x: 4, y: 2, width: 192, height: 184, radius: 34 };
	const grain = [
		"M12 44q8 10 0 22",
		"M187 38q-7 12 0 26",
		"M13 128q8 12 0 26",
		"M188 124q-8 10 0 24",
		"M44 178q12 -5 24 0",
		"M130 179q14 -6 26 -1",
	];
	return (
		plainBox({ x: 8, y: 14, width: 184, height: 184, radius: 34 }, "#2a120a", 0.35) +
		box(wood, linear("#d99a55", "#a9662f"), { lineWidth: 4 }) +
		plainBox({ x: 12, y: 7, width: 176, height: 15, radius: 12 }, "#ffe2a8", 0.55) +
		each(
			grain,
			(path) =>
				`<path d="${path}" fill="none" stroke="#8a4f24" stroke-width="2.5" stroke-linecap="round" opacity=".5"/>`,
		) +
		box({ x: 21, y: 26, width: 158, height: 142, radius: 24 }, linear("#fff3d6", "#fbe2b3"), { line: "#8a5227" })
	);
}

function ribbon(): string {
	const red = PALETTE.red;
	const tails = areaWithLine("M6 36h44v58H6l16 -29ZM418 36h-44v58h44l-16 -29Z", darker(red, 0.32), 3.5);
	const cloth = areaWithLine(
		"M38 20q174 -16 348 0v62q-174 -16 -348 0Z",
		linear(lighter(red, 0.25), darker(red, 0.12)),
		3.5,
	);
	const seams = `<path d="M46 28q166 -15 332 0M46 72q166 -15 332 0" fill="none" stroke="#ffd777" stroke-width="2.5"/>`;
	return tails + cloth + seams;
}

function paper(top: string, bottom: string): string {
	const sheet = { x: 2, y: 2, width: 76, height: 72, radius: 20 };
	return (
		plainBox({ ...sheet, y: 6 }, "#a9703a", 0.3) + box(sheet, linear(top, bottom), { line: "#b57a40", lineWidth: 2.6 })
	);
}

/** Draws a field that is darker than the paper around it, for example for a list. */
function well(): string {
	const hollow = { x: 1, y: 1, width: 46, height: 46, radius: 16 };
	return box(hollow, linear("#e9c98f", "#f3dcae"), { line: "#c79a5c", lineWidth: 2 });
}

/** Draws a thin frame for the edges of a picture. */
function pictureFrame(): string {
	const edge = { x: 2, y: 2, width: 60, height: 60, radius: 20 };
	return box(edge, "none", { lineWidth: 3 });
}

/** Draws a thin frame with round corners. Paper around the frame hides the sharp corners of the picture inside. */
function pictureCut(): string {
	const hole = "M22 2H42A20 20 0 0 1 62 22V42A20 20 0 0 1 42 62H22A20 20 0 0 1 2 42V22A20 20 0 0 1 22 2Z";
	return `<path d="M0 0H64V64H0Z${hole}" fill="#feeccb" fill-rule="evenodd"/>${pictureFrame()}`;
}

function line(): string {
	return plainBox({ x: 0, y: 0.5, width: 60, height: 3, radius: 1.5 }, "#c79a5c", 0.7);
}

/** Returns the picture of a coloured strip behind a short text. */
function band(colour: string): Picture {
	const draw = () => plainBox({ x: 0, y: 0, width: 48, height: 40, radius: 16 }, colour, 0.28);
	return { size: [48, 40], border: [18, 18, 18, 18], draw };
}
