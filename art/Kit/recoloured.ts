import { define } from "./definitions";

/** Recolours a drawing: dark parts get the first shades, light parts get the last shades. */
export function recoloured(drawing: string, shades: string[]): string {
	const channel = (name: string, at: number) => {
		const values = shades.map((shade) => Number.parseInt(shade.slice(at, at + 2), 16) / 255);
		return `<feFunc${name} type="table" tableValues="${values.map((value) => value.toFixed(3)).join(" ")}"/>`;
	};
	const filter = define(
		(id) => `<filter id="${id}" x="-30%" y="-30%" width="160%" height="160%" color-interpolation-filters="sRGB">
			<feColorMatrix type="saturate" values="0"/>
			<feComponentTransfer>${channel("R", 1)}${channel("G", 3)}${channel("B", 5)}</feComponentTransfer>
		</filter>`,
	);
	return `<g filter="url(#${filter})">${drawing}</g>`;
}
