import { type Art, darker, INK, icon, inFolder, lighter, linear, PALETTE, radial, shaded } from "../Kit";
import { box, plainBox, SHADE } from "./box";

/**
 * Parts of the bars around the town map: the plate with the player's head, fields for money, round buttons, and the
 * wooden bar at the bottom.
 */
export default {
	group: "UI",
	pictures: inFolder("Images/UI/Hud", {
		plate: { size: [120, 78], border: [50, 36, 40, 38], draw: plate },
		head_ring: { size: [92, 92], origin: [46, 46], draw: headRing },
		head_ground: {
			size: [70, 70],
			origin: [35, 35],
			draw: () => `<circle r="34" fill="${radial("#e9f8ff", "#9fd8f5")}"/>`,
		},
		pill: { size: [80, 40], border: [26, 18, 26, 18], draw: pill },
		bottom: { size: [1004, 132], origin: [127, 0], draw: bottomBar },
		round: { size: [92, 96], origin: [46, 44], draw: () => roundGround(40) },
		round_on: { size: [104, 108], origin: [52, 50], draw: () => glow(50) + roundGround(40, "#ffe28a") },
		round_shut: { size: [92, 96], origin: [46, 44], draw: () => roundGround(40, "#b79f88") },
		round_small: { size: [72, 76], origin: [36, 34], draw: () => roundGround(32) },
		find: { size: [140, 146], origin: [70, 69], draw: findButton },
	}),
} satisfies Art;

/** Draws the light paper behind the player's level and experience. */
function plate(): string {
	const sheet = { x: 2, y: 2, width: 116, height: 68, radius: 34 };
	return plainBox({ ...sheet, y: 6 }, SHADE, 0.25) + box(sheet, linear("#fff1cf", "#f2cf93"));
}

/** Draws the golden ring around the player's head. */
function headRing(): string {
	return (
		`<circle r="38" fill="none" stroke="${INK}" stroke-width="13.5"/>` +
		`<circle r="38" fill="none" stroke="${shaded(PALETTE.gold, 0.4)}" stroke-width="7.5"/>` +
		`<path d="M-30 -24A38 38 0 0 1 -4 -38" fill="none" stroke="#fff" stroke-width="3" stroke-linecap="round" opacity=".7"/>`
	);
}

/** Draws a dark wooden field, for example behind an amount of gold. */
function pill(): string {
	const body = { x: 2, y: 2, width: 76, height: 36, radius: 18 };
	return (
		box(body, linear("#5a3523", "#7d4d33")) +
		plainBox({ x: 8, y: 6, width: 64, height: 9, radius: 4.5 }, "#ffffff", 0.1)
	);
}

/**
 * Draws the wooden bar at the bottom of the screen. Phones show the part from x = 0 to x = 750. Wider screens, such as
 * those of tablets, show more of the bar.
 */
function bottomBar(): string {
	const edge = "M-131 52Q375 -30 881 52V136H-131Z";
	const grain = [
		"M-112 96q40 -8 92 0",
		"M30 70q60 -12 130 -4",
		"M60 104q90 -10 170 2",
		"M590 66q60 -8 120 6",
		"M520 108q80 -14 160 -2",
		"M250 60q30 -6 60 -4",
		"M762 86q50 -2 96 8",
	];
	return (
		`<path d="${edge}" fill="${linear("#cb8a4c", "#96592d")}" stroke="${INK}" stroke-width="4"/>` +
		`<path d="M-131 62Q375 -20 881 62" fill="none" stroke="#ffe2a8" stroke-width="6" opacity=".55"/>` +
		`<g fill="none" stroke="#7d4521" stroke-width="3" stroke-linecap="round" opacity=".4">${grain.map((path) => `<path d="${path}"/>`).join("")}</g>` +
		carvedCloud(262) +
		carvedCloud(488)
	);
}

/** Draws a small cloud that is carved into the wood. */
function carvedCloud(x: number): string {
	const curl = `M${x - 26} 78H${x + 26}M${x - 18} 78Q${x - 27} 64 ${x - 12} 60Q${x - 8} 47 ${x + 4} 52Q${x + 16} 50 ${x + 14} 62Q${x + 8} 68 ${x + 2} 62M${x + 14} 62Q${x + 28} 64 ${x + 20} 78`;
	const cut = (colour: string, shift: number, opacity: number) =>
		`<path d="${curl}" transform="translate(0 ${shift})" fill="none" stroke="${colour}" stroke-width="3.4" stroke-linecap="round" stroke-linejoin="round" opacity="${opacity}"/>`;
	return cut("#ffe2a8", 1.6, 0.35) + cut("#7d4521", 0, 0.6);
}

/** Draws a wooden disc with a light middle, the background of a round button. 0,0 is the middle of the disc. */
export function roundGround(radius: number, light = "#fbe3b0"): string {
	return (
		`<circle cy="4" r="${radius}" fill="${SHADE}" opacity=".25"/>` +
		`<circle r="${radius}" fill="${shaded(PALETTE.wood, 0.35)}" stroke="${INK}" stroke-width="3"/>` +
		`<circle r="${radius - 6}" fill="${radial(lighter(light, 0.7), light, { x: 0.5, y: 0.35, radius: 0.7 })}"/>`
	);
}

function glow(radius: number): string {
	return `<circle r="${radius}" fill="#fff3a0" opacity=".45"/>`;
}

/** Draws the large button with a bell, which calls heroes to the town. */
function findButton(): string {
	const { red, gold } = PALETTE;
	return (
		`<circle cy="6" r="66" fill="${SHADE}" opacity=".3"/>` +
		`<circle r="66" fill="${shaded(gold, 0.4)}" stroke="${INK}" stroke-width="4"/>` +
		`<circle r="56" fill="${radial(lighter(red, 0.42), darker(red, 0.1), { x: 0.5, y: 0.35, radius: 0.7 })}" stroke="${darker(gold, 0.4)}" stroke-width="3"/>` +
		icon("bell", { y: -8, size: 82 })
	);
}
