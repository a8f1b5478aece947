import { area, each, linear, place } from "../../Kit";
import { define } from "../../Kit/definitions";
import { cloud, farTower, skyLantern } from "../../Town/Scenery/clouds";
import { MAP } from "../MapFrame";

type Spot = [x: number, y: number, scale: number];

const CLOUDS: Spot[] = [
	[120, 92, 0.8],
	[372, 62, 0.55],
	[655, 104, 0.9],
	[905, 66, 0.6],
	[1180, 96, 0.85],
	[1420, 60, 0.6],
];
const TOWERS: Spot[] = [
	[486, 124, 0.9],
	[1092, 122, 0.75],
];
const LANTERNS: Spot[] = [
	[214, 110, 0.7],
	[268, 70, 0.5],
	[372, 96, 0.6],
	[548, 74, 0.75],
	[590, 128, 0.5],
	[800, 92, 0.7],
	[1010, 84, 0.55],
	[1052, 58, 0.45],
	[1300, 88, 0.7],
	[1352, 126, 0.5],
];

const scattered = (spots: Spot[], drawing: string) => each(spots, ([x, y, scale]) => place(drawing, { x, y, scale }));

/** Draws the sky and the hills at the upper edge of the map. */
export function hills(): string {
	const sky = `<rect width="${MAP.width}" height="130" fill="${linear("#8fd4f7", "#dff6f4")}"/>`;
	return (
		sky +
		ridge({ top: 82, swing: 24, wave: 210, phase: 0.4 }, "#c4edea") +
		ridge({ top: 112, swing: 26, wave: 178, phase: 2.1 }, "#9ad9c4") +
		scattered(TOWERS, farTower()) +
		ridge({ top: 142, swing: 22, wave: 232, phase: 4.4 }, "#84cfa4") +
		ridge({ top: 170, swing: 16, wave: 264, phase: 1.2, bottom: 262 }, meadowEdge()) +
		scattered(CLOUDS, cloud()) +
		scattered(LANTERNS, skyLantern())
	);
}

/**
 * Returns the paint of the nearest row of hills. The paint fades out at the bottom, so that the hills merge into the
 * meadow.
 */
function meadowEdge(): string {
	const fade = define(
		(id) =>
			`<linearGradient id="${id}" x2="0" y2="1"><stop offset=".42" stop-color="#a5dc7d"/><stop offset="1" stop-color="#b4e073" stop-opacity="0"/></linearGradient>`,
	);
	return `url(#${fade})`;
}

interface Ridge {
	top: number;
	/** Approximate distance from `top` to the highest and lowest points of the hills. */
	swing: number;
	/** Approximate distance from one hill to the next. */
	wave: number;
	phase: number;
	bottom?: number;
}

/** Draws one row of round hills, filled down to `bottom`. */
function ridge({ top, swing, wave, phase, bottom = 194 }: Ridge, paint: string): string {
	const points = Array.from({ length: MAP.width / 10 + 1 }, (_, i) => {
		const turn = (i * 10 * Math.PI * 2) / wave + phase;
		return `${i * 10} ${(top - swing * Math.sin(turn) - swing * 0.4 * Math.sin(turn * 0.43 + phase)).toFixed(1)}`;
	});
	return area(`M0 ${bottom}L${points.join("L")}L${MAP.width} ${bottom}Z`, paint);
}
