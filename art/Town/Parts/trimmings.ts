import {
	area,
	darker,
	dot,
	INK,
	icon,
	lighter,
	line,
	oval,
	PALETTE,
	place,
	radial,
	shaded,
	text,
	times,
} from "../../Kit";

/** Draws a red paper lantern on a string. `x`, `y` is the point where the string meets the lantern. */
export function lantern({ x = 0, y = 0, scale = 1 }): string {
	const cap = (top: number) => `<rect x="-5" y="${top}" width="10" height="4" rx="1.5" fill="${PALETTE.gold}"/>`;
	const glow = `<circle cy="9" r="17" fill="#ffcf5a" opacity=".22"/>`;
	const paper = oval(0, 9, [10, 9], radial("#ffb08a", "#e23b2d", { x: 0.4, y: 0.35 }));
	const ribs = line("M0 1v16M-5 2q-4 7 0 14M5 2q4 7 0 14", "#a92520", 1.3, 0.6);
	const string = line("M0 -10V0", INK, 2);
	const tassel = line("M0 20v7", PALETTE.gold, 2.5);
	return place(glow + string + paper + ribs + cap(-2) + cap(16) + tassel, { x, y, scale });
}

/**
 * Draws a pole with a hanging cloth, and one character on the cloth. `x` is the position of the pole, `y` the upper
 * edge of the cloth.
 */
export function banner({ x, y, colour, word }: { x: number; y: number; colour: string; word: string }): string {
	return (
		line(`M${x} ${y - 10}V${y + 96}`, PALETTE.darkWood, 5) +
		line(`M${x} ${y - 3}h32`, PALETTE.darkWood, 4) +
		area(`M${x + 4} ${y}h26v42l-6 -5 -7 7 -7 -7 -6 5Z`, shaded(colour)) +
		line(`M${x + 7} ${y + 3}h20`, lighter(colour, 0.6), 2) +
		text(word, { x: x + 17, y: y + 28, size: 21, fill: "#fff6dc" })
	);
}

/** Draws a round wooden sign. `thing` is the drawing on the sign, with its middle at 0,0. */
export function roundSign({ x = 0, y = 0, radius = 19 }, thing: string): string {
	const board = dot(0, 0, radius + 1, INK) + dot(0, 0, radius - 1, shaded(PALETTE.wood));
	return place(board + dot(0, 0, radius - 4.5, PALETTE.cream) + thing, { x, y });
}

/** Draws a round wooden sign with an icon from `art/Icons`. */
export function iconSign(name: string, { x = 0, y = 0, radius = 19 }): string {
	return roundSign({ x, y, radius }, icon(name, { size: radius * 1.5, outline: 1.2 }));
}

/** Draws a striped cloth that gives shade to a shop's counter. `y` is the upper edge of the cloth. */
export function awning({ x = 0, y = 0, width = 128, stripes = 8, colour = PALETTE.teal }): string {
	const step = width / stripes;
	const left = x - width / 2;
	const cloth = times(stripes, (stripe) => {
		const right = left + (stripe + 1) * step;
		return area(`M${right - step} ${y}h${step}v18q${-step / 2} 8 ${-step} 0Z`, stripe % 2 ? "#fff6e2" : colour);
	});
	return cloth + area(`M${left} ${y}h${width}v6h${-width}Z`, INK, 0.22);
}

interface Rope {
	from: [x: number, y: number];
	to: [x: number, y: number];
	count?: number;
}

/** Draws a row of small flags on a string. The string hangs lower in the middle. */
export function smallFlags({ from: [x1, y1], to: [x2, y2], count = 7 }: Rope): string {
	const sag = Math.hypot(x2 - x1, y2 - y1) * 0.12;
	const colours = [PALETTE.red, PALETTE.gold, PALETTE.teal, PALETTE.pink];
	const flags = times(count, (flag) => {
		const share = (flag + 0.5) / count;
		const y = y1 + (y2 - y1) * share + sag * 4 * share * (1 - share);
		return area(`M${x1 + (x2 - x1) * share - 5} ${y}h10l-5 11Z`, colours[flag % colours.length]);
	});
	const rope = `M${x1} ${y1}Q${(x1 + x2) / 2} ${(y1 + y2) / 2 + sag * 2} ${x2} ${y2}`;
	return line(rope, darker(PALETTE.wood, 0.3), 1.6) + flags;
}
