import { darker, lighter } from "./colours";
import { define } from "./definitions";

/**
 * Returns a gradient from one colour at the top to another at the bottom. With `{ x: 1, y: 0 }`, the gradient runs from
 * left to right.
 */
export function linear(from: string, to: string, { x = 0, y = 1, middle = "" } = {}): string {
	const between = middle && `<stop offset=".5" stop-color="${middle}"/>`;
	const stops = `<stop offset="0" stop-color="${from}"/>${between}<stop offset="1" stop-color="${to}"/>`;
	return `url(#${define((id) => `<linearGradient id="${id}" x1="0" y1="0" x2="${x}" y2="${y}">${stops}</linearGradient>`)})`;
}

/** Returns a gradient that runs outwards from a point. `x`, `y` and `radius` are fractions of the shape's size. */
export function radial(inner: string, outer: string, { x = 0.38, y = 0.3, radius = 0.8 } = {}): string {
	const stops = `<stop offset="0" stop-color="${inner}"/><stop offset="1" stop-color="${outer}"/>`;
	return `url(#${define((id) => `<radialGradient id="${id}" cx="${x}" cy="${y}" r="${radius}">${stops}</radialGradient>`)})`;
}

/** Returns the standard shading for flat shapes: light at the top, dark at the bottom. */
export function shaded(colour: string, depth = 0.3): string {
	return linear(lighter(colour, depth), darker(colour, depth * 0.62));
}

/** Returns the standard shading for round shapes: light from the top left. */
export function shadedRound(colour: string, depth = 0.4): string {
	return radial(lighter(colour, depth), darker(colour, depth * 0.7));
}

/** Returns a glow that is strongest in the middle and transparent at the edge. */
export function halo(colour: string, strength = 0.6): string {
	const stops = `<stop stop-color="${colour}" stop-opacity="${strength}"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/>`;
	return `url(#${define((id) => `<radialGradient id="${id}">${stops}</radialGradient>`)})`;
}
