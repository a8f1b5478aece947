import { area, dot, each, INK, line, oval, PALETTE, place, shaded } from "../Kit";

interface Spot {
	x: number;
	y: number;
	size?: number;
}

/** Draws two eyes that look to the left. `gap` is the distance from the middle to each eye. */
export function eyes({
	x,
	y,
	size = 1,
	gap = 11,
	isAttacking = false,
}: Spot & { gap?: number; isAttacking?: boolean }): string {
	const eye = (side: number) => {
		const middle = side * gap * (1 / size);
		const brow = isAttacking ? line(`M${middle + side * 7} -11L${middle - side * 5} -6.5`, INK, 3.4) : "";
		return (
			oval(middle, 0, [5.8, 7.2], "#fff") +
			oval(middle - 1.3, 0.8, [3.9, 5.3], "#432430") +
			dot(middle - 2.6, -1.6, 1.8, "#fff") +
			dot(middle + 0.2, 3.2, 0.9, "#fff") +
			brow
		);
	};
	return place(eye(-1) + eye(1), { x, y, scale: size });
}

/** Draws a small grin with two fangs. */
export function grin({ x, y, size = 1, isOpen = false }: Spot & { isOpen?: boolean }): string {
	const depth = isOpen ? 15 : 8;
	const mouth =
		area(`M-9 0Q0 ${depth} 9 0Z`, "#8a2f3a") +
		(isOpen ? oval(0, 5.6, [3.4, 1.8], "#f08a86") : "") +
		area("M-7 .3l2.5 4.6l2.7 -3ZM7 .3l-2.5 4.6l-2.7 -3Z", "#fff");
	return place(mouth, { x, y, scale: size });
}

export function beak({ x, y, isOpen = false }: Spot & { isOpen?: boolean }, colour: string = PALETTE.orange): string {
	const open = "M7 -1L-9 -2L-2 5ZM5 6L-1 14L-7 7Z";
	const shut = "M7 0L0 10L-7 0Q0 -5 7 0Z";
	return place(area(isOpen ? open : shut, shaded(colour, 0.4)), { x, y });
}

export function cheeks({ x, y, gap = 20 }: Spot & { gap?: number }): string {
	return `<g opacity=".5">${each([-1, 1], (side) => oval(x + side * gap, y, [4.5, 2.8], "#ff7d7d"))}</g>`;
}

/** Draws a horn that bends outwards: to the left if `side` is -1, to the right if `side` is 1. */
export function horn({ x, y, size = 1 }: Spot, side: -1 | 1, colour: string): string {
	const shape =
		area("M-5 1Q4 -14 13 -22Q16 -6 6 4Z", shaded(colour, 0.45)) + line("M1 -5l7 3M5 -11l6 2", "#7a4a2c", 1.4, 0.4);
	return place(shape, { x, y, scale: size, mirrored: side < 0 });
}

export function crown({ x, y, size = 1 }: Spot): string {
	const shape =
		area("M-13 0L-16 -16L-7 -8L0 -20L7 -8L16 -16L13 0Q0 -4 -13 0Z", shaded(PALETTE.gold, 0.4)) +
		dot(0, -7, 3.2, PALETTE.red);
	return place(shape, { x, y, scale: size });
}

/** Draws spikes. `x` and `y` are the foot of a spike. `turn` is the angle in degrees: 0 points upwards. */
export function spikes(
	feet: readonly (readonly [x: number, y: number, turn: number])[],
	size: number,
	colour = "#f0e2ca",
): string {
	return each(feet, ([x, y, turn]) =>
		place(area("M-7 2Q-2 -8 0 -15Q2 -8 7 2Z", shaded(colour, 0.4)), { x, y, turn, scale: size }),
	);
}
