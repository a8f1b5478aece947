/** Dark brown colour of most outlines. */
export const INK = "#5b3018";

export const PALETTE = {
	red: "#ee5f42",
	orange: "#f58b3c",
	gold: "#f9bf3b",
	green: "#5dbb57",
	teal: "#33b5a2",
	blue: "#4b93ea",
	navy: "#4861b8",
	purple: "#9a6be0",
	pink: "#f28bb0",
	wood: "#c98647",
	darkWood: "#8f5630",
	cream: "#fff0cf",
	stone: "#b9b4c4",
	skin: "#ffd9b3",
	white: "#fffaf0",
	black: "#4a3b4f",
};

/** Colours of the qualities 0 to 5: grey, green, blue, purple, gold and red. */
export const QUALITY = ["#b9b4c4", "#6cc35a", "#4b9cf0", "#a86cf0", "#ffb62e", "#f2564a"];

/** Returns a mix of two colours. `share` is the part of the second colour, from 0 to 1. */
export function mix(from: string, to: string, share: number): string {
	const target = channels(to);
	return toText(channels(from).map((value, i) => value + (target[i] - value) * share));
}

/** Returns a lighter colour that is shifted towards yellow, so that lit surfaces look warm. */
export function lighter(colour: string, amount = 0.35): string {
	const { hue, saturation, lightness } = toHsl(colour);
	return fromHsl({
		hue: turnTowards(hue, 52, amount * 34),
		saturation: Math.min(1, saturation * (1 + amount * 0.15)),
		lightness: lightness + (1 - lightness) * amount * 0.85,
	});
}

/** Returns a darker colour with a slightly shifted hue, so that surfaces in the shade don't look dirty. */
export function darker(colour: string, amount = 0.3): string {
	const { hue, saturation, lightness } = toHsl(colour);
	return fromHsl({
		hue: turnTowards(hue, shadowHue(hue), amount * 46),
		saturation: Math.min(1, saturation * (1 + amount * 0.1)),
		lightness: lightness * (1 - amount * 0.82),
	});
}

interface Hsl {
	/** Angle on the colour wheel, 0 to 360 degrees. */
	hue: number;
	saturation: number;
	lightness: number;
}

function shadowHue(hue: number): number {
	if (hue < 85) return 8;
	if (hue < 200) return 205;
	return hue < 330 ? 290 : 340;
}

function turnTowards(hue: number, target: number, limit: number): number {
	const difference = ((target - hue + 540) % 360) - 180;
	return (hue + Math.sign(difference) * Math.min(Math.abs(difference), limit) + 360) % 360;
}

/** Returns the red, green and blue values of a colour "#rrggbb", each 0 to 255. */
function channels(colour: string): number[] {
	return [1, 3, 5].map((at) => Number.parseInt(colour.slice(at, at + 2), 16));
}

function toText(values: number[]): string {
	return `#${values.map((value) => Math.round(value).toString(16).padStart(2, "0")).join("")}`;
}

function toHsl(colour: string): Hsl {
	const [red, green, blue] = channels(colour).map((value) => value / 255);
	const most = Math.max(red, green, blue);
	const range = most - Math.min(red, green, blue);
	const lightness = most - range / 2;
	if (range === 0) return { hue: 0, saturation: 0, lightness };

	let sixth = (red - green) / range + 4;
	if (most === red) sixth = ((green - blue) / range + 6) % 6;
	else if (most === green) sixth = (blue - red) / range + 2;
	return { hue: sixth * 60, saturation: range / (1 - Math.abs(2 * lightness - 1)), lightness };
}

function fromHsl({ hue, saturation, lightness }: Hsl): string {
	const range = saturation * Math.min(lightness, 1 - lightness);
	const channel = (start: number) => {
		const at = (start + hue / 30) % 12;
		const value = lightness - range * Math.max(-1, Math.min(at - 3, 9 - at, 1));
		return 255 * Math.max(0, Math.min(1, value));
	};
	return toText([channel(0), channel(8), channel(4)]);
}
