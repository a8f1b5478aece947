import { area, clipped, halo, INK, linear, oval, type Picture, radial, random, text, times } from "../Kit";
import { box } from "../UI/box";

export interface Panel {
	width: number;
	height: number;
	caption: string;
	/** Draws the scene. 0,0 is the middle of the floor. */
	scene: () => string;
}

const EDGE = 4;
const RADIUS = 20;
/** Height of the paper strip with the caption. The caption must be readable on a small phone. */
const STRIP = 66;

/** Returns the picture of one cartoon panel: a framed scene with its caption on a strip of paper below. */
export function panelPicture({ width, height, caption, scene }: Panel): Picture {
	const inside = { x: EDGE, y: EDGE, width: width - 2 * EDGE, height: height - 2 * EDGE, radius: RADIUS };
	const shape = box(inside, "#fff", { lineWidth: 0 });
	const draw = () => {
		const stage = `<g transform="translate(${width / 2} ${height - STRIP - 10})">${scene()}</g>`;
		const strip = `<rect y="${height - STRIP}" width="${width}" height="${STRIP}" fill="#fff3d6"/><path d="M0 ${height - STRIP}H${width}" stroke="${INK}" stroke-width="3"/>`;
		const words = text(caption, { x: width / 2, y: height - 22, size: 34, fill: INK });
		return clipped(stage + strip + words, shape) + box(inside, "none", { lineWidth: 5 });
	};
	return { size: [width, height], density: 1.25, draw };
}

/** Draws the sky and the ground of a scene. 0,0 is on the ground, in the middle between left and right. */
export function landscape(sky: [top: string, bottom: string], ground: [top: string, bottom: string]): string {
	return (
		`<rect x="-360" y="-420" width="720" height="430" fill="${linear(...sky)}"/>` +
		area("M-360 -46Q-180 -74 0 -52Q180 -76 360 -44V80H-360Z", linear(...ground))
	);
}

export const NIGHT: [string, string] = ["#2a2a6c", "#7a5ab4"];
export const DUSK: [string, string] = ["#6a4aa8", "#ffb27a"];
export const DAY: [string, string] = ["#8fd8f8", "#e8fbf0"];
export const DARK_GRASS: [string, string] = ["#4c7a78", "#35566c"];
export const GRASS: [string, string] = ["#b4e070", "#86c957"];

export function stars(seed: number): string {
	const chance = random(seed);
	return times(22, () => {
		const [x, y, size] = [(chance() * 2 - 1) * 340, -330 + chance() * 200, 1 + chance() * 1.6].map((n) => n.toFixed(1));
		return `<circle cx="${x}" cy="${y}" r="${size}" fill="#fff6d8" opacity=".75"/>`;
	});
}

/** Draws a round spot of warm light, for example around a lamp. `x`, `y` is its middle. */
export function lampLight(x: number, y: number, radius: number): string {
	return oval(x, y, [radius, radius], halo("#ffc862", 0.85));
}

/**
 * Draws a transparent colour over the scene, for example to make it darker. Things that are drawn later keep their
 * colours.
 */
export function tint(colour: string, opacity: number): string {
	return `<rect x="-360" y="-420" width="720" height="520" fill="${colour}" opacity="${opacity}"/>`;
}

/** Draws the wall and the floor of a room. */
export function room(): string {
	return (
		`<rect x="-360" y="-420" width="720" height="400" fill="${radial("#e8b981", "#a8694a", { x: 0.5, y: 0.5 })}"/>` +
		`<rect x="-360" y="-30" width="720" height="120" fill="${linear("#8a5234", "#6d3d28")}"/>` +
		`<path d="M-360 -30H360" stroke="${INK}" stroke-width="3" opacity=".6"/>`
	);
}
