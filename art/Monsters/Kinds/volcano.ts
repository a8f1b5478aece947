/*
 * Paints a volcano back to front: flying lava, side spikes, cone, glowing cracks, the flow over
 * the edge, then the face. Blobs, cracks and flow all take their gradient from lava(), so one
 * change there recolours them together.
 */
import { area, darker, dot, each, line, linear, mix, PALETTE, shaded } from "../../Kit";
import { crown, eyes, grin, spikes } from "../features";
import type { DrawMonster, Look } from "../Look";

/** Draws a small volcano with a face and lava that runs over its edge. The volcano stands on 0,0. */
export const drawVolcano: DrawMonster = (look) => {
	const { colour, quality, isAttacking } = look;
	const rock = mix(colour, "#6d5566", 0.68);
	// The highest blob reaches y -107, above this kind's reach of 96. That does not affect small
	// pictures, which are drawn at rest. In the large pictures, quality 4 scales it by 1.12 to
	// about -120, still within the 128 above the origin.
	return [
		isAttacking
			? each(
					[
						[-16, -92, 6],
						[4, -100, 7],
						[20, -90, 5],
					],
					([x, y, radius]) => dot(x, y, radius, lava(colour)),
				)
			: "",
		quality > 1
			? spikes(
					[
						[38, -28, 46],
						[-42, -26, -46],
						[30, -48, 32],
						[-32, -48, -32],
					],
					0.5 + quality * 0.15,
					rock,
				)
			: "",
		area(
			"M48 -2Q50 -14 40 -26L22 -72Q0 -80 -24 -72L-42 -26Q-54 -14 -50 -2Q0 8 48 -2Z",
			linear(mix(rock, "#ffd9a0", 0.3), darker(rock, 0.3)),
		),
		line("M30 -22l-8 8l4 8M-36 -20l8 6l-2 8M16 -8l-6 -6", lava(colour), 3.4),
		drawLava(look),
		eyes({ x: -6, y: -34, size: 1.05, gap: 12, isAttacking }),
		grin({ x: -7, y: -18, size: 1.1, isOpen: isAttacking }),
		quality > 3 ? crown({ x: 0, y: -78, size: 1.05 }) : "",
	].join("");
};

function drawLava({ colour }: Look): string {
	return (
		area(
			"M-25 -72Q0 -84 23 -72Q26 -64 27 -58Q22 -50 17 -57Q12 -66 7 -54Q3 -46 -3 -54Q-8 -64 -14 -55Q-18 -44 -25 -52Q-30 -58 -25 -72Z",
			lava(colour),
		) + area("M-18 -73Q0 -80 17 -73Q0 -68 -18 -73Z", shaded("#fff0a0"))
	);
}

function lava(colour: string): string {
	return linear("#ffe27a", mix(colour, PALETTE.orange, 0.35));
}
