import { area, darker, dot, line, linear, PALETTE, radial, shaded } from "../../Kit";

interface Opening {
	/** x position of the middle. */
	x?: number;
	/** y position of the lower edge. */
	y?: number;
	width?: number;
	height?: number;
}

const box = (left: number, top: number, width: number, height: number) =>
	`M${left} ${top}h${width}v${height}h${-width}Z`;

/** Draws a lattice window with warm light behind it. */
export function latticeWindow({ x = 0, y = 0, width = 26, height = 24 }: Opening): string {
	const [left, top] = [x - width / 2, y - height];
	const upright = (share: number) => `M${left + width * share} ${top}v${height}`;
	const across = (share: number) => `M${left} ${top + height * share}h${width}`;
	return (
		line(box(left, top, width, height), PALETTE.darkWood, 6) +
		area(box(left, top, width, height), radial("#fff6b8", "#ffb546", { x: 0.5, y: 0.6 })) +
		line(upright(1 / 3) + upright(2 / 3) + across(1 / 3) + across(2 / 3), PALETTE.darkWood, 2)
	);
}

/** Draws a double door with a rounded top and golden knobs. */
export function door({ x = 0, y = -2, width = 34, height = 42, colour = PALETTE.wood }: Opening & { colour?: string }) {
	const leaves = (grow: number) => {
		const [left, right, top] = [x - width / 2 - grow, x + width / 2 + grow, y - height - grow];
		return `M${left} ${y}V${top + 10}Q${left} ${top} ${x} ${top}Q${right} ${top} ${right} ${top + 10}V${y}Z`;
	};
	return (
		area(leaves(4), darker(colour, 0.45)) +
		area(leaves(0), shaded(colour)) +
		line(`M${x} ${y - height + 2}V${y - 1}`, darker(colour, 0.5), 2.2) +
		dot(x - 5, y - height * 0.42, 2.6, PALETTE.gold) +
		dot(x + 5, y - height * 0.42, 2.6, PALETTE.gold)
	);
}

/** Draws a wide opening in a wall. */
export function openFront({ x = 0, y = -2, width = 44, height = 44 }: Opening): string {
	return (
		area(box(x - width / 2 - 4, y - height, width + 8, height), PALETTE.darkWood) +
		area(box(x - width / 2, y - height + 4, width, height - 4), linear("#6b3a2c", "#c4703a"))
	);
}
