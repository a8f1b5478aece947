/*
 * Draws the shop's diamond offers and the icons of the activities as strings of SVG shapes around
 * 0,0. Parts are joined from back to front, so the order of the additions decides what covers
 * what. Activities are reached by their position in the exported list, and the functions behind it
 * take no arguments.
 */
import { area, dot, each, glyph, icon, line, PALETTE, place, shaded, text } from "../../Kit";

/**
 * Each entry is x, y and size. An offer takes entries from the front of the list, so the first gem
 * must look right alone and the first three or four must form a heap.
 */
const GEMS = [
	[0, 6, 54],
	[-19, 14, 46],
	[19, 14, 46],
	[0, -12, 46],
	[-31, 24, 40],
	[31, 24, 40],
	[-15, 28, 42],
	[16, 28, 42],
];

/**
 * Draws the diamonds of an offer in the shop, around 0,0. `offer` is 1 for the cheapest offer and 6 for the most
 * expensive offer.
 */
export function diamonds(offer: number): string {
	// Offers 5 and 6 show 4 and 8 gems like offers 3 and 4, but with a chest. A number outside 1
	// to 6 gives undefined, and slice then keeps all eight gems.
	const count = [1, 3, 4, 8, 4, 8][offer - 1];
	const heap = each(GEMS.slice(0, count), ([x, y, size]) => icon("gem-stone", { x, y, size, outline: 1.6 }));
	// A single gem is enlarged to fill the icon: 54 * 1.4 is about 76 units, against 58 for the
	// same gem in a heap.
	if (offer < 5) return place(heap, { scale: count === 1 ? 1.4 : 1.08 });

	// The chest is added after the raised heap, so it covers the lower gems and the others seem to
	// rise out of it.
	const chest = glyph("chest", { y: 24, size: 84, colour: offer === 6 ? PALETTE.red : PALETTE.purple, outline: 2.4 });
	return place(heap, { y: -26, scale: 0.88 }) + chest;
}

/** Drawings of the activities, in the order of the activity ids. */
export const ACTIVITIES: readonly (() => string)[] = [
	monthCard,
	firstGift,
	hurriedGift,
	moneyTree,
	treasureChest,
	sevenDays,
	dailyList,
];

function monthCard(): string {
	const card = (colour: string) =>
		area("M-22 -32H22Q28 -32 28 -26V26Q28 32 22 32H-22Q-28 32 -28 26V-26Q-28 -32 -22 -32Z", shaded(colour, 0.5)) +
		line("M-21 -24H21V24H-21Z", "#fff3c0", 2.6, 0.8) +
		icon("gem-stone", { size: 36, outline: 0 });
	return (
		place(card(PALETTE.blue), { x: -14, y: -4, turn: -14 }) + place(card(PALETTE.purple), { x: 15, y: 6, turn: 12 })
	);
}

function firstGift(): string {
	return icon("wrapped-gift", { size: 100, outline: 0 });
}

function hurriedGift(): string {
	const clock = icon("alarm-clock", { size: 56, outline: 2.6 });
	return icon("wrapped-gift", { x: -8, y: -6, size: 86, outline: 0 }) + place(clock, { x: 24, y: 24 });
}

/** Draws a little tree with coins, the icon of the growth fund. */
function moneyTree(): string {
	// Every coin lies near the middle of one of the four leaf circles below. Move them together,
	// or a coin will hang beside the tree.
	const coins = [
		[-24, -14],
		[22, -18],
		[-2, -34],
		[2, -8],
	];
	return (
		area("M-24 20H24L18 46H-18Z", shaded(PALETTE.wood, 0.45)) +
		area("M-28 14H28V24H-28Z", shaded(PALETTE.wood, 0.3)) +
		line("M0 16V-10M0 4L-16 -8M0 2L16 -10", PALETTE.darkWood, 6) +
		each(
			[
				[-20, -16],
				[20, -18],
				[0, -32],
				[-2, -12],
			],
			([x, y]) => dot(x, y, 21, shaded(PALETTE.green, 0.45)),
		) +
		each(coins, ([x, y]) => icon("coin", { x, y, size: 22, outline: 1.4 }))
	);
}

function treasureChest(): string {
	return (
		glyph("chest", { y: 8, size: 100, colour: PALETTE.orange, outline: 0 }) +
		icon("sparkles", { x: 24, y: -28, size: 44, outline: 1.6 })
	);
}

function sevenDays(): string {
	// The red header overlaps the top of the pale sheet, and the two rings cross the header's
	// upper edge, so the sheet must come first.
	return (
		area("M-36 -30H36Q42 -30 42 -24V36Q42 42 36 42H-36Q-42 42 -42 36V-24Q-42 -30 -36 -30Z", shaded("#fff6e0", 0.25)) +
		area("M-36 -34H36Q42 -34 42 -28V-12H-42V-28Q-42 -34 -36 -34Z", shaded(PALETTE.red, 0.4)) +
		line("M-20 -42V-27M20 -42V-27", "#b9c4e0", 6.5) +
		text("七", { y: 34, size: 46, fill: PALETTE.red })
	);
}

function dailyList(): string {
	// `y` is where the tick starts: it goes down 5 units, then up 10. The rows below are 21 units
	// apart.
	const row = (y: number) => line(`M-24 ${y}l5 5l9 -10`, PALETTE.green, 5.5) + line(`M0 ${y}H24`, "#d9a868", 5.5);
	return (
		area("M-30 -42H38Q34 -36 34 -28V36Q34 46 24 46H-38Q-30 42 -30 34Z", shaded("#ffe9bd", 0.3)) +
		area("M-38 46Q-46 46 -46 36H18Q18 46 24 46Z", shaded("#e8b870", 0.3)) +
		row(-26) +
		row(-5) +
		row(16)
	);
}
