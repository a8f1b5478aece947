import { INK } from "./colours";
import { define } from "./definitions";

/**
 * Draws a figure with an outline. Faint parts, such as a glow, get no outline.
 * Call this function once for the whole figure. Otherwise lines would show inside the figure.
 */
export function outlined(markup: string, width = 2.4, colour = INK): string {
	const filter = define(
		(id) => `<filter id="${id}" x="-20%" y="-20%" width="140%" height="140%" color-interpolation-filters="sRGB">
			<feComponentTransfer in="SourceAlpha"><feFuncA type="linear" slope="3" intercept="-.9"/></feComponentTransfer>
			<feGaussianBlur stdDeviation="${width * 0.85}"/>
			<feComponentTransfer result="grown"><feFuncA type="linear" slope="7" intercept="-.55"/></feComponentTransfer>
			<feFlood flood-color="${colour}"/>
			<feComposite in2="grown" operator="in" result="line"/>
			<feMerge><feMergeNode in="line"/><feMergeNode in="SourceGraphic"/></feMerge>
		</filter>`,
	);
	return `<g filter="url(#${filter})">${markup}</g>`;
}

/** Draws the shadow under a thing that stands on the ground. */
export function shadow({ x = 0, y = 0, rx = 30, ry = 8, opacity = 0.28 } = {}): string {
	return `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="#2c5a2a" opacity="${opacity}"/>`;
}

interface Placing {
	x?: number;
	y?: number;
	/** Rotation in degrees, clockwise. */
	turn?: number;
	scale?: number;
	/** True to flip the drawing from left to right. */
	mirrored?: boolean;
}

/** Scales and rotates a drawing around its point 0,0, then moves that point to `x` and `y`. */
export function place(markup: string, { x = 0, y = 0, turn = 0, scale = 1, mirrored = false }: Placing): string {
	const steps = [`translate(${x} ${y})`];
	if (turn) steps.push(`rotate(${turn})`);
	if (scale !== 1 || mirrored) steps.push(`scale(${mirrored ? -scale : scale} ${scale})`);
	return `<g transform="${steps.join(" ")}">${markup}</g>`;
}

/** Hides all parts of a drawing that are outside a shape. */
export function clipped(markup: string, shape: string): string {
	return `<g clip-path="url(#${define((id) => `<clipPath id="${id}">${shape}</clipPath>`)})">${markup}</g>`;
}

/** Draws every item of a list. Later items cover earlier items. */
export function each<T>(things: Iterable<T>, draw: (thing: T, index: number) => string): string {
	return Array.from(things, draw).join("");
}

export function times(count: number, draw: (index: number) => string): string {
	return Array.from({ length: count }, (_, index) => draw(index)).join("");
}
