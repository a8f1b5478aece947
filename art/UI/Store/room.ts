import {
	area,
	clipped,
	darker,
	dot,
	each,
	halo,
	INK,
	lighter,
	line,
	linear,
	outlined,
	oval,
	PALETTE,
	place,
	shaded,
	shadedRound,
	times,
} from "../../Kit";
import { lantern } from "../../Town/Parts";
import { sleepingCat } from "../../Town/Scenery";
import { type Box, box, inset, plainBox } from "../box";

/** Size of a row in the store window. The upper part of a row is a room, the lower part is paper for the goods. */
export const ROW = { width: 656, height: 338 };
/**
 * `FLOOR` is the y position where the wall ends and the floor begins. `EDGE` is the y position where the floor ends.
 */
const FLOOR = 136;
const EDGE = 196;

/** Position of the cat or the teapot. The fifth cargo slot must cover the whole drawing. */
const FIFTH_SLOT = { x: 580, y: ROW.height - 42 };

const CARD: Box = { x: 2, y: 2, width: ROW.width - 4, height: ROW.height - 10, radius: 24 };

/**
 * Draws a row of the store window. The first staff seat has a "hall" with a round window. The other staff seats have a
 * "chamber" with paper doors.
 */
export function room(look: "hall" | "chamber"): string {
	const wall = look === "hall" ? linear("#fff0c8", "#fbd795") : linear("#fdf0d2", "#f3d2a4");
	const inside =
		`<rect width="${ROW.width}" height="${FLOOR}" fill="${wall}"/>` +
		(look === "hall" ? hall() : chamber()) +
		wallPanels() +
		floor() +
		`<rect y="${EDGE}" width="${ROW.width}" height="200" fill="${linear("#fffaf0", "#ffe9c0")}"/>` +
		floorEdge() +
		place(look === "hall" ? sleepingCat() : tea(), FIFTH_SLOT);
	return (
		plainBox({ ...CARD, y: 8 }, "#a9703a", 0.35) +
		clipped(inside, plainBox(CARD, "#fff")) +
		box(CARD, "none", { line: "#8a5227", lineWidth: 3.2 })
	);
}

/**
 * Draws the wall of a hall. The lanterns hang between customer seats. Otherwise the customers' bubbles would cover the
 * lanterns.
 */
function hall(): string {
	return (
		roundWindow(238, 66) +
		jars(86, 92) +
		place(picture(), { x: 390, y: 62 }) +
		beam() +
		each([162, 314], (x) => dot(x, 44, 52, halo("#ffd45e", 0.5)) + lantern({ x, y: 26, scale: 1.35 }))
	);
}

function chamber(): string {
	return (
		each([86, 238, 390], (x) => paperDoor(x)) + beam() + each([162, 314], (x) => lantern({ x, y: 24, scale: 1.1 }))
	);
}

/** Draws a round window with a view of hills. `x`, `y` is the middle of the window. */
function roundWindow(x: number, y: number): string {
	const view =
		`<rect x="-50" y="-50" width="100" height="100" fill="${linear("#9fdcf5", "#eafaf0")}"/>` +
		oval(-22, 44, [46, 34], "#a8dcae") +
		oval(30, 50, [44, 34], "#8ecf9c") +
		dot(-14, -18, 7, "#fff") +
		dot(-4, -21, 9, "#fff") +
		dot(7, -17, 6, "#fff");
	const bars = line("M-18 -44V44M18 -44V44M-44 -18H44M-44 18H44", "#c08a55", 3, 0.75);
	const ring =
		`<circle r="46" fill="none" stroke="#8a5227" stroke-width="11"/>` +
		`<circle r="46" fill="none" stroke="#d9a05c" stroke-width="6"/>`;
	return place(clipped(view + bars, `<circle r="46"/>`) + ring, { x, y });
}

/** Draws a shelf with three wine jars. `x`, `y` is the middle of the shelf's upper edge. */
function jars(x: number, y: number): string {
	const jar = (colour: string) =>
		area("M-13 0Q-18 -16 -8 -25H8Q18 -16 13 0Z", shaded(colour, 0.35)) +
		area("M-9 -31H9L11 -24H-11Z", shaded(PALETTE.red, 0.3)) +
		`<rect x="-7" y="-18" width="14" height="12" rx="2" fill="#fff3d8" opacity=".85"/>`;
	const colours = ["#c98a5a", "#8fa7c9", "#b98a6a"];
	return (
		each(colours, (colour, i) => place(jar(colour), { x: x - 36 + i * 36, y })) +
		`<rect x="${x - 60}" y="${y}" width="120" height="8" rx="3" fill="${linear("#d9a05c", "#a9662f")}"/>`
	);
}

/** Draws a painting of a mountain, around 0,0. */
function picture(): string {
	return (
		`<rect x="-27" y="-36" width="54" height="74" fill="#e7b877"/><rect x="-21" y="-26" width="42" height="54" fill="#fffaf0"/>` +
		area("M-21 20L-7 -6L2 8L10 -2L21 16V28H-21Z", "#a9c8c4") +
		dot(10, -14, 5, "#f2856a") +
		line("M-30 -36H30M-30 38H30", "#a9662f", 6)
	);
}

/** Draws a sliding door of paper with light behind it. `x` is the middle of the door. */
function paperDoor(x: number): string {
	const [width, top] = [126, 20];
	const left = x - width / 2;
	const uprights = times(3, (i) => `M${left + ((i + 1) * width) / 4} ${top}V${FLOOR}`);
	const rails = `M${left} 58H${left + width}M${left} 96H${left + width}`;
	return (
		`<rect x="${left}" y="${top}" width="${width}" height="${FLOOR}" fill="${linear("#fffdf2", "#ffecbc")}"/>` +
		line(uprights + rails, "#cf9c62", 2.6, 0.8) +
		`<rect x="${left}" y="${top}" width="${width}" height="${FLOOR}" fill="none" stroke="#b57a40" stroke-width="6"/>`
	);
}

/** Draws a pot of hot tea and a cup on a tray. 0,0 is the middle of the tray's lower edge. */
function tea(): string {
	const clay = "#c07650";
	const tray = oval(0, -9, [46, 11], shaded(PALETTE.darkWood, 0.35)) + oval(0, -11, [38, 7.5], "#c98647");
	const handle = line("M8 -40Q28 -46 24 -30Q22 -22 8 -20", darker(clay, 0.2), 5);
	const spout = area("M-24 -20Q-38 -28 -40 -42L-32 -44Q-28 -34 -18 -34Z", shaded(clay));
	const pot =
		oval(-9, -29, [20, 17], shadedRound(clay)) +
		oval(-9, -45, [11, 4], darker(clay, 0.25)) +
		dot(-9, -50, 4, lighter(clay, 0.3));
	const cup = area("M22 -26H42Q42 -12 32 -12Q22 -12 22 -26Z", shaded("#fff3df")) + oval(32, -26, [10, 3], "#a8c48a");
	const steam = line("M-14 -62q-6 -7 0 -13t0 -13M-2 -66q-6 -7 0 -12t0 -12M32 -36q-4 -5 0 -9t0 -9", "#e8cfa4", 3, 0.8);
	return steam + outlined(tray + handle + spout + pot + cup, 1.9);
}

function beam(): string {
	return (
		`<rect width="${ROW.width}" height="18" fill="${linear("#c98647", "#9a5a2c")}"/>` +
		line(`M0 19H${ROW.width}`, "#7a4522", 2.4) +
		line("M20 7H180M260 10H420M500 6H620", "#e9b878", 2, 0.6)
	);
}

/** Draws the low wooden panels at the bottom of the wall. */
function wallPanels(): string {
	const top = FLOOR - 26;
	return (
		`<rect y="${top}" width="${ROW.width}" height="26" fill="${linear("#dca562", "#c2854a")}"/>` +
		line(`M0 ${top}H${ROW.width}`, "#f3cf94", 3) +
		times(12, (i) => line(`M${28 + i * 56} ${top + 6}V${FLOOR}`, "#a86c38", 2, 0.55))
	);
}

/** Draws the wooden floor, with the red mat on which customers wait. */
function floor(): string {
	const seams = times(8, (i) => `M${i * 92 + 30} ${FLOOR}L${i * 100 - 10} ${EDGE}`);
	const mat = `M24 ${FLOOR + 16}H500L506 ${EDGE - 8}H10Z`;
	return (
		`<rect y="${FLOOR}" width="${ROW.width}" height="${EDGE - FLOOR}" fill="${linear("#e2ab6b", "#f0c58a")}"/>` +
		line(seams, "#b97c42", 2, 0.45) +
		line(`M0 ${FLOOR}H${ROW.width}`, "#8a5227", 2.6) +
		area(mat, linear("#d9624a", "#ec7f5c")) +
		line(`M32 ${FLOOR + 21}H494M20 ${EDGE - 14}H498`, "#ffd98a", 2.6, 0.9)
	);
}

/** Draws the beam along the front edge of the floor. The paper for the goods begins below this beam. */
function floorEdge(): string {
	return (
		`<rect y="${EDGE + 10}" width="${ROW.width}" height="10" fill="#8a5227" opacity=".16"/>` +
		`<rect y="${EDGE - 4}" width="${ROW.width}" height="15" fill="${linear("#d9a05c", "#a9662f")}"/>` +
		line(`M0 ${EDGE - 4}H${ROW.width}`, "#7a4522", 2.4) +
		line(`M0 ${EDGE + 11}H${ROW.width}`, "#7a4522", 2.4) +
		line(`M0 ${EDGE}H${ROW.width}`, "#ffe2a8", 2, 0.7)
	);
}

/** Draws the shadow over a room whose staff seat the player has not bought. */
export function lightsOff(): string {
	const dusk = `<rect width="${ROW.width}" height="${EDGE - 4}" fill="${linear("#3c2a78", "#6a4a8e")}" opacity=".44"/>`;
	return clipped(dusk, plainBox(CARD, "#fff"));
}

/** Draws the counter that stands in front of a worker. */
export function counter(): string {
	const front: Box = { x: 8, y: 20, width: 154, height: 52, radius: 7 };
	const board: Box = { x: 2, y: 6, width: 166, height: 20, radius: 8 };
	return (
		box(front, linear("#c98647", "#9a5a2c")) +
		box(inset(front, 7), linear("#b5713a", "#d0904f"), { line: "#7a4522", lineWidth: 2 }) +
		box(board, linear("#f0c07e", "#c98647")) +
		line("M14 12H156", "#fff0c4", 2.6, 0.8)
	);
}

/** Draws the striped cloth that hangs above a worker. */
export function valance(): string {
	const step = 27;
	const stripes = times(6, (i) => {
		const colour = i % 2 ? "#fff6e2" : PALETTE.red;
		const x = 4 + i * step;
		return `<path d="M${x} 2h${step}v22a${step / 2} 12 0 0 1 ${-step} 0Z" fill="${linear(lighter(colour, 0.15), darker(colour, 0.1))}" stroke="${INK}" stroke-width="2.4"/>`;
	});
	return stripes;
}

/** Draws the slip of paper behind a price. */
export function priceSlip(): string {
	const slip: Box = { x: 2, y: 2, width: 60, height: 32, radius: 12 };
	return plainBox({ ...slip, y: 4.5 }, "#7a4522", 0.3) + box(slip, linear("#fffdf4", "#ffe9b8"), { lineWidth: 2.4 });
}
