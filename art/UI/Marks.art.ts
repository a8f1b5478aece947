/*
 * Composes small SVG marks from shapes, icons and words. Each picture except `code` has its origin
 * in the middle of its canvas, so its figure is drawn around 0,0, while `code` counts from the
 * upper left corner. Marks that differ only in colour or symbol share a helper that takes these as
 * parameters. The table reads `tick` and `cross` inside arrow functions because both constants are
 * initialised after it.
 */
import {
	type Art,
	area,
	darker,
	each,
	INK,
	icon,
	inFolder,
	lighter,
	line,
	linear,
	outlined,
	PALETTE,
	place,
	shaded,
	text,
} from "../Kit";
import { box, plainBox } from "./box";
import { stamp } from "./stamp";

/** Marks for buttons, cells and windows. */
export default {
	group: "UI",
	pictures: inFolder("Images/UI/Mark", {
		red_point: { size: [28, 28], origin: [14, 14], draw: redPoint },
		level_disc_red: { size: [44, 44], origin: [22, 22], draw: levelDisc },
		lock: { size: [52, 52], origin: [26, 26], draw: () => icon("locked", { size: 50 }) },
		lock_open: { size: [52, 52], origin: [26, 26], draw: () => icon("unlocked", { size: 50 }) },
		tick: { size: [64, 60], origin: [32, 30], draw: () => outlined(tick) },
		missed: { size: [52, 52], origin: [26, 26], draw: () => outlined(cross) },
		play: { size: [48, 48], origin: [24, 24], draw: play },
		on_duty: { size: [52, 56], origin: [26, 28], draw: () => discWithIcon("red-paper-lantern", "#fff3c4") },
		for_hire: { size: [52, 56], origin: [26, 28], draw: () => discWithIcon("old-key", "#d9f2c4") },
		at_work: { size: [26, 26], origin: [13, 13], draw: () => lamp(PALETTE.green) },
		idle: { size: [26, 26], origin: [13, 13], draw: () => lamp("#c2b09a") },
		up: { size: [40, 44], origin: [20, 22], draw: () => outlined(arrowUp(PALETTE.green)) },
		new: { size: [68, 40], origin: [34, 20], draw: () => place(flag("新"), { turn: -8 }) },
		flag: {
			size: [92, 44],
			origin: [46, 22],
			// Both ends have a notch 8 deep, from x = 40 to x = 32. The cloth is 80 wide on a
			// canvas of 92, which leaves 6 on each side for the outline.
			draw: () => outlined(area("M-40 -15H40L32 0L40 15H-40L-32 0Z", shaded(PALETTE.red, 0.4))),
		},
		got: { size: [128, 76], origin: [64, 38], draw: () => place(stamp("已领取"), { turn: -12 }) },
		settled: { size: [128, 76], origin: [64, 38], draw: () => place(stamp("已入驻"), { turn: -12 }) },
		activated: { size: [128, 76], origin: [64, 38], draw: () => place(stamp("已激活"), { turn: -12 }) },
		clock: { size: [40, 40], origin: [20, 20], draw: () => icon("hourglass-done", { size: 38 }) },
		repeat: { size: [44, 44], origin: [22, 22], draw: () => outlined(circlingArrows(PALETTE.green)) },
		repeat_off: { size: [44, 44], origin: [22, 22], draw: () => outlined(circlingArrows("#b79f88")) },
		code: { size: [180, 180], draw: codePlate },
		refresh: {
			size: [48, 48],
			origin: [24, 24],
			// The scale is applied inside `outlined`, so it enlarges the arrows but not the
			// outline width of 2.2. The arrowheads then reach about 20.5 up and down, within the
			// 24 that the canvas offers.
			draw: () => outlined(place(circlingArrows("#fff6df"), { scale: 1.08 }), 2.2, "#1f2f86"),
		},
	}),
} satisfies Art;

/**
 * Invisible rectangle behind a figure. Without this rectangle, the outline would be cut off, because SVG measures a
 * figure without its strokes.
 */
const invisibleSpace = `<rect x="-25" y="-22" width="50" height="44" fill-opacity="0"/>`;

/**
 * The invisible space must also contain half of the stroke width. Here x runs from -17 - 5.5 =
 * -22.5 to 18 + 5.5 = 23.5, inside -25 to 25. A longer or thicker tick needs a larger rectangle.
 */
const tick = `${invisibleSpace}<path d="M-17 1L-5 13L18 -14" fill="none" stroke="${linear("#a6ec84", "#45a84a")}" stroke-width="11" stroke-linecap="round" stroke-linejoin="round"/>`;

const cross = `${invisibleSpace}<path d="M-12 -12L12 12M12 -12L-12 12" fill="none" stroke="${linear("#ff8a70", "#e0352b")}" stroke-width="9" stroke-linecap="round"/>`;

function redPoint(): string {
	const exclamation = `<rect x="-1.8" y="-6" width="3.6" height="7.5" rx="1.8" fill="#fff"/><circle cy="5" r="2" fill="#fff"/>`;
	return `<circle r="11" fill="${shaded("#ff4d3d")}" stroke="#fff" stroke-width="2.5"/>${exclamation}`;
}

/** Draws the symbol of buttons that start an ad. */
function play(): string {
	const violet = darker(PALETTE.purple, 0.35);
	return (
		`<circle r="20" fill="#fffaf0" stroke="${violet}" stroke-width="3.5"/>` +
		`<path d="M-6 -9.5L10.5 0L-6 9.5Z" fill="${shaded(PALETTE.purple, 0.3)}" stroke="${violet}" stroke-width="2.5" stroke-linejoin="round"/>`
	);
}

/**
 * The shadow lies 2 lower than the disc and ends at y = 25, while the disc with its stroke ends at
 * 23.5, so a thin dark edge shows below. `ground` is the second colour of the gradient.
 */
function discWithIcon(thing: string, ground: string): string {
	return `<circle cy="2" r="23" fill="${INK}" opacity=".25"/><circle r="22" fill="${linear("#fffaf0", ground)}" stroke="${INK}" stroke-width="3"/>${icon(thing, { size: 34, outline: 1.1 })}`;
}

/** Draws a small lamp that shows whether a worker works. */
function lamp(colour: string): string {
	return `<circle r="9" fill="${shaded(colour, 0.5)}" stroke="${INK}" stroke-width="2.6"/><circle cx="-3" cy="-3.5" r="2.6" fill="#fff" opacity=".75"/>`;
}

/** Draws the sheet that the support window shows if the build settings contain no QR code. */
function codePlate(): string {
	// Draws one of the three large squares of a QR code, with `x`, `y` as its upper left corner.
	// The inner square is centred by (34 - 12) / 2 = 11. The positions 24 and 122 give equal
	// margins, because 122 + 34 = 180 - 24.
	const corner = (x: number, y: number) =>
		box({ x, y, width: 34, height: 34, radius: 6 }, "none", { lineWidth: 9 }) +
		plainBox({ x: x + 11, y: y + 11, width: 12, height: 12, radius: 2 }, INK);
	const sheet = `<rect x="3" y="3" width="174" height="174" rx="18" fill="#fffaf0" stroke="${INK}" stroke-width="4"/>`;
	return (
		sheet + corner(24, 24) + corner(122, 24) + corner(24, 122) + text("二维码", { x: 96, y: 104, size: 32, fill: INK })
	);
}

/** Draws a red disc for a short number. */
function levelDisc(): string {
	const shine = `<path d="M-12 -6A13.5 13.5 0 0 1 12 -6Q0 -12 -12 -6Z" fill="#fff" opacity=".3"/>`;
	return `<circle r="19" fill="${shaded(PALETTE.red, 0.35)}" stroke="${INK}" stroke-width="3"/>${shine}`;
}

function arrowUp(colour: string): string {
	return `<path d="M0 -16L15 0H7V15H-7V0H-15Z" fill="${shaded(colour, 0.45)}"/><path d="M0 -11L-9 -2" stroke="#fff" stroke-width="3" stroke-linecap="round" opacity=".6"/>`;
}

/** Draws a red flag with a word on it. */
function flag(word: string): string {
	// Only the right end has a notch, which reaches x = 21. The word is therefore placed at x =
	// -3, near the middle between -28 and 21. It is added after `outlined` and brings its own dark
	// red stroke.
	const cloth = `<path d="M-28 -13H28L21 0L28 13H-28Z" fill="${shaded(PALETTE.red, 0.35)}"/>`;
	return outlined(cloth) + text(word, { x: -3, y: 8, size: 22, strokeWidth: 3, stroke: darker(PALETTE.red, 0.6) });
}

function circlingArrows(colour: string): string {
	const light = lighter(colour, 0.2);
	// One arc with its arrowhead is half of the symbol. The second half is the same drawing turned
	// by 180 degrees around 0,0, so both arrows stay identical if this path changes.
	const half = line("M-12.5 3A12.5 12.5 0 0 1 4 -11.5", light, 6.5) + area("M3 -19L15 -8L0 -3Z", light);
	return each([0, 180], (turn) => place(half, { turn }));
}
