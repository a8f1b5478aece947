/*
 * Draws the water and, separately, the bridge, so that the roads can be painted between them. The
 * river is a stack of closed shore outlines, from the widest margin to the plain shore, so each
 * inner area leaves a strip of the previous one visible as a bank. Highlights and waves go on top.
 */
import { area, each, lighter, line, linear, PALETTE, place, random, shaded, times } from "../../Kit";
import { toPicture } from "../MapFrame";
import { resample } from "../Polyline";
import { BRIDGE, shore } from "../Water";
import { pathOf } from "./drawLine";

/** Draws the river with its banks and small waves. */
export function river(): string {
	const water = pathOf(shore());
	return (
		area(`${pathOf(shore(13))}Z`, "#4f8a3a", 0.35) +
		area(`${pathOf(shore(10))}Z`, "#a87f48") +
		area(`${pathOf(shore(6))}Z`, "#dcbc7c") +
		area(`${water}Z`, linear("#74d6ef", "#3fa9df")) +
		line(pathOf(upperBank()), "#d9fbff", 4.5, 0.75) +
		waves()
	);
}

function upperBank() {
	const bank = shore(-7);
	// Relies on the first half of the shore's points forming one bank; waves makes the same
	// assumption.
	return bank.slice(0, bank.length / 2);
}

function waves(): string {
	const chance = random(8);
	const middle = resample(shore(-24).slice(0, shore().length / 2), 46);
	return each(middle, (spot) => {
		const [x, y] = toPicture(spot);
		return line(`M${x} ${y + chance() * 26}q9 -5 18 0t18 0`, "#fff", 2.6, 0.55);
	});
}

export function bridge(): string {
	const [x, y] = toPicture(BRIDGE);
	// Nine planks, 14 units apart, run from y -56 to 56, which keeps them within the deck's ends
	// at -66 and 66.
	const planks = times(9, (plank) => `M-35 ${-56 + plank * 14}H35`);
	const rail = (side: number) => {
		const beam = line(`M${side * 38} -66Q${side * 46} 0 ${side * 38} 66`, PALETTE.red, 8);
		const posts = each(
			[-62, -21, 21, 62],
			(post) =>
				`<rect x="${side * 42 - 6}" y="${post - 14}" width="12" height="20" rx="4" fill="${shaded(PALETTE.red)}"/>`,
		);
		// The dark line goes first and 4 units lower, so it shows as a shadow below the red beam.
		return line(`M${side * 38} -62Q${side * 46} 4 ${side * 38} 70`, "#8a2f24", 9) + beam + posts;
	};
	const deck = area("M-37 -66Q-44 0 -37 66H37Q44 0 37 -66Z", linear("#d9a066", "#b9793f"));
	return place(deck + line(planks, lighter(PALETTE.wood, 0.4), 2.4, 0.7) + rail(-1) + rail(1), { x, y });
}
