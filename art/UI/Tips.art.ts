import { type Art, INK, inFolder, linear, PALETTE, shaded } from "../Kit";
import { box, plainBox, SHADE } from "./box";

/** Speech bubbles, toasts and other backgrounds for short texts. */
export default {
	group: "UI",
	pictures: inFolder("Images/UI/Tip", {
		toast: { size: [160, 64], border: [56, 28, 56, 28], draw: toast },
		panel: { size: [72, 72], border: [28, 28, 28, 28], draw: () => bubbleBody({ width: 68, height: 64 }) },
		panel_tail: { size: [32, 22], draw: tail },
		bubble: { size: [60, 74], origin: [30, 30], draw: () => bubble },
		speech: { size: [120, 84], border: [54, 30, 28, 42], draw: speech },
		talk: { size: [120, 120], border: [44, 44, 44, 50], draw: talk },
		name_plate: { size: [96, 48], border: [30, 20, 30, 20], draw: namePlate },
	}),
} satisfies Art;

/** Draws a dark band with a golden edge, for light text. */
function toast(): string {
	const paint = linear("#3a1d10", "#5b2f1a");
	return (
		plainBox({ x: 2, y: 4, width: 156, height: 58, radius: 28 }, SHADE, 0.25) +
		box({ x: 2, y: 2, width: 156, height: 56, radius: 27 }, paint, { line: "#ffd777", lineWidth: 2.5, opacity: 0.94 })
	);
}

function bubbleBody({ width, height }: { width: number; height: number }): string {
	const body = { x: 2, y: 2, width, height, radius: 20 };
	return plainBox({ ...body, y: 6 }, SHADE, 0.25) + box(body, linear("#ffffff", "#fff0cf"));
}

/** Round bubble with a tail, for example for a hero's wish. 0,0 is the middle of the round part. */
const bubble = `
	<circle r="27" fill="${linear("#ffffff", "#fff0cf")}" stroke="${INK}" stroke-width="3"/>
	<path d="M-9 24L0 40L9 24Q0 27 -9 24Z" fill="#fff0cf"/>
	<path d="M-9.5 25L0 41L9.5 25" fill="none" stroke="${INK}" stroke-width="3" stroke-linejoin="round"/>`;

/**
 * Draws the tail below a panel. The upper end of the tail covers the outline of the panel, so that both look like one
 * shape.
 */
function tail(): string {
	return `<path d="M4 0L16 18L28 0" fill="#fff0cf" stroke="${INK}" stroke-width="3" stroke-linejoin="round"/><rect x="5" width="22" height="2.5" fill="#fff0cf"/>`;
}

/** Draws a speech bubble with a tail at the lower left. */
function speech(): string {
	const shape = "M24 2H96Q118 2 118 24V44Q118 66 96 66H46L28 81L30 66H24Q2 66 2 44V24Q2 2 24 2Z";
	return `<path d="${shape}" fill="${linear("#ffffff", "#fff0cf")}" stroke="${INK}" stroke-width="3" stroke-linejoin="round"/>`;
}

/** Draws paper with a golden line along its edge, for dialogues and floating panels. */
function talk(): string {
	const sheet = { x: 3, y: 3, width: 114, height: 106, radius: 30 };
	const seam = { x: 12, y: 12, width: 96, height: 88, radius: 22 };
	return (
		plainBox({ ...sheet, y: 10 }, SHADE, 0.3) +
		box(sheet, linear("#fffdf6", "#ffecc4"), { lineWidth: 4 }) +
		box(seam, "none", { line: "#efb95a", lineWidth: 3 })
	);
}

/** Draws a wooden plate for a short text, such as a name. */
function namePlate(): string {
	const board = { x: 2, y: 2, width: 92, height: 40, radius: 14 };
	const grooves = `<path d="M14 10H82M14 34H82" stroke="#8a4f24" stroke-width="2" stroke-linecap="round" opacity=".5"/>`;
	return plainBox({ ...board, y: 6 }, SHADE, 0.25) + box(board, shaded(PALETTE.wood, 0.35)) + grooves;
}
