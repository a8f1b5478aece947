/*
 * Draws a tent with its goods, poles and flags as SVG text. The pieces are passed to `building`
 * from back to front. The carpet comes first, so the tent covers its back edge, and the canopy
 * comes after the entrance and hides the pointed top of it.
 */
import { area, clipped, dot, icon, line, PALETTE, shaded, times } from "../../Kit";
import { building, iconSign, lantern, pillar, smallFlags } from "../Parts";

const NIGHT = "#6a55c9";

/** Draws the tent of the travelling trader. 0,0 is the middle of the entrance, on the ground. */
export function trader(): string {
	// The poles stand at y 6 and are 84 high, so their tops are at y -78, exactly where the
	// strings of flags begin. The other ends, at x -40 and 40, lie on the slope of the canopy.
	// Changing a pole's height means moving the flags too.
	return building(
		212,
		carpet(),
		area("M-84 0L-78 -70H78L84 0Z", shaded("#8a6bd8")),
		folds(),
		area("M-24 0Q-26 -48 0 -66Q26 -48 24 0Z", "#3a2456"),
		dot(0, -22, 15, "#ffcf6a") + icon("crystal-ball", { y: -18, size: 32, outline: 0 }),
		canopy(),
		iconSign("nazar-amulet", { y: -92, radius: 20 }),
		pillar({ x: -96, y: 6, height: 84, width: 6, colour: PALETTE.darkWood }),
		pillar({ x: 96, y: 6, height: 84, width: 6, colour: PALETTE.darkWood }),
		smallFlags({ from: [-96, -78], to: [-40, -104], count: 5 }) +
			smallFlags({ from: [40, -104], to: [96, -78], count: 5 }),
		lantern({ x: -96, y: -66, scale: 0.8 }) + lantern({ x: 96, y: -66, scale: 0.8 }),
		icon("amphora", { x: -62, y: -8, size: 34, outline: 0 }) + icon("gem-stone", { x: 56, y: 0, size: 24, outline: 0 }),
		icon("folding-hand-fan", { x: 76, y: -8, size: 28, outline: 0 }),
	);
}

function canopy(): string {
	const shape =
		"M0 -146Q30 -96 98 -74Q92 -56 78 -64Q66 -50 50 -61Q36 -47 18 -60Q0 -46 -18 -60Q-36 -47 -50 -61Q-66 -50 -78 -64Q-92 -56 -98 -74Q-30 -96 0 -146Z";
	// The three stripes spread from the top and are 28 wide at y -40: -70 to -42, -14 to 14 and 42
	// to 70. They end below the wavy edge on purpose, because `canopy` clips them to its shape.
	const stripes = times(3, (i) => area(`M0 -146L${-70 + i * 56} -40h28Z`, PALETTE.gold, 0.9));
	const flag = line("M0 -144V-168", PALETTE.darkWood, 4) + area("M2 -168h26l-7 8 7 8H2Z", shaded(PALETTE.red));
	return flag + area(shape, shaded(NIGHT, 0.4)) + clipped(stripes, area(shape, "#fff")) + dot(0, -146, 6, PALETTE.gold);
}

const folds = () => line("M-52 -60L-58 -2M52 -60L58 -2M-70 -60L-76 -2M70 -60L76 -2", "#5b43a8", 3, 0.55);

function carpet(): string {
	const cloth = area("M-64 -4H64L82 14H-82Z", shaded("#d9534a"));
	return cloth + line("M-66 0H66M-76 10H76", "#ffd777", 2.4);
}
