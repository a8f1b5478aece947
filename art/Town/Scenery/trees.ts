/*
 * Draws the trees. The round ones are built by `tree`, which joins its parts in the given order,
 * so trunk comes first, then crown, then shine, flowers or fruit. Pine and bamboo have their own
 * shapes and add their shadow and outline themselves.
 */
import { area, darker, dot, each, line, outlined, PALETTE, shaded, shadedRound, shadow, times } from "../../Kit";

type Spot = [x: number, y: number];

const trunk = () => area("M-6 2Q-4 -20 -8 -34H8Q4 -20 7 2Z", shaded(PALETTE.darkWood));

/**
 * The crown reaches down to about -23 and the trunk up to -34, so the crown must follow the trunk
 * to hide its top. The lighter middle dots come last and lie in front of the darker sides.
 */
function crown(colour: string): string {
	return (
		dot(-20, -44, 20, shadedRound(darker(colour, 0.1))) +
		dot(20, -44, 21, shadedRound(darker(colour, 0.12))) +
		dot(0, -64, 27, shadedRound(colour, 0.5)) +
		dot(2, -42, 18, shadedRound(colour, 0.3))
	);
}

const shine = line("M-12 -76q8 -8 18 -4M-30 -50q4 -8 12 -8M14 -54q8 -4 14 2", "#fffbd0", 3.5, 0.5);

const tree = (...parts: string[]) => shadow({ x: 2, rx: 34, ry: 10 }) + outlined(parts.join(""), 2);

export const leafTree = () => tree(trunk(), crown("#5fb84f"), shine);

export const limeTree = () => tree(trunk(), crown("#8fcb4a"), shine);

export function blossomTree(): string {
	const places: Spot[] = [
		[-18, -48],
		[10, -72],
		[22, -44],
		[-6, -56],
		[4, -38],
		[-12, -76],
	];
	const blossoms = each(places, ([x, y]) => dot(x, y, 3.6, "#fff0f4") + dot(x, y, 1.3, "#e8486f"));
	return tree(trunk(), crown("#f5a3bd"), blossoms);
}

export function appleTree(): string {
	const places: Spot[] = [
		[-20, -42],
		[14, -66],
		[22, -38],
		[-2, -50],
		[-10, -74],
	];
	const apples = each(places, ([x, y]) => dot(x, y, 4.6, shadedRound("#ee4f3a")) + dot(x - 1.4, y - 1.6, 1.2, "#fff"));
	return tree(trunk(), crown("#6fbf4e"), shine, apples);
}

export const mapleTree = () => tree(trunk(), crown("#f3a03c"), shine);

export function pine(): string {
	const stem = `<rect x="-5" y="-18" width="10" height="20" rx="3" fill="${shaded(PALETTE.darkWood)}"/>`;
	// Layers go from lowest to highest, so each upper layer overlaps the top of the one below.
	return shadow({ rx: 28, ry: 8 }) + outlined(stem + needles(2) + needles(1) + needles(0), 2);
}

/** Draws one layer of a pine's branches. Layer 0 is the highest. */
function needles(tier: number): string {
	// Layer 0 runs from -96 to -52 and is 24 wide on each side; layer 2 runs from -52 to -12 and
	// is 34 wide.
	const [top, edge, wide] = [-96 + tier * 22, -52 + tier * 20, 24 + tier * 5];
	return area(
		`M0 ${top}Q${wide - 10} ${edge - 14} ${wide} ${edge}Q0 ${edge + 10} ${-wide} ${edge}Q${10 - wide} ${edge - 14} 0 ${top}Z`,
		shaded("#3f9d6a"),
	);
}

export function bamboo(): string {
	const stalk = (x: number, height: number, lean: number) => {
		// Knots sit 16 apart and follow the lean. A stalk of height 88 gets five, from k = 0 at
		// the ground to k = 4 at -64. The -4 centres each 8-unit mark on the stalk.
		const knots = times(Math.floor(height / 16), (k) => `M${x + (lean * k * 16) / height - 4} ${-k * 16}h8`);
		return line(`M${x} 0L${x + lean} ${-height}`, "#7fc24a", 7) + line(knots, "#4d8f36", 2);
	};
	// The leaf starts at 0,0, so it turns around its own base before it is moved to the stalk.
	const leaf = (x: number, y: number, turn: number) =>
		`<path d="M0 0Q12 -9 28 0Q12 6 0 0Z" fill="${shaded("#5aa845")}" transform="translate(${x} ${y}) rotate(${turn})"/>`;
	const leaves: [number, number, number][] = [
		[-14, -84, -30],
		[-14, -80, 200],
		[2, -104, 12],
		[2, -100, 170],
		[17, -72, -12],
		[17, -70, 165],
		[2, -70, 20],
		[-12, -52, 160],
		[17, -44, 18],
	];
	return (
		shadow({ rx: 28, ry: 8 }) +
		outlined(stalk(-12, 88, -3) + stalk(2, 108, 1) + stalk(15, 78, 4) + each(leaves, (l) => leaf(...l)), 2)
	);
}
