import { area, darker, lighter, line, linear, PALETTE, shaded, times } from "../../Kit";

interface WallPlan {
	x?: number;
	/** y position of the upper edge. */
	y: number;
	width: number;
	height: number;
	colour?: string;
	posts?: string;
}

const FOOT = 15;

/** Draws a plastered wall with stones at the bottom and a post at each end. */
export function wall({ x = 0, y, width, height, colour = PALETTE.cream, posts = PALETTE.red }: WallPlan): string {
	const left = x - width / 2;
	const plaster = linear(darker(colour, 0.28), colour, { middle: lighter(colour, 0.2) });
	const post = (at: number) => pillar({ x: at, y: y + height, height, colour: posts });
	return (
		area(`M${left} ${y}h${width}v${height}h${-width}Z`, plaster) +
		stones(left, y + height - FOOT, width) +
		post(left + 4) +
		post(left + width - 4)
	);
}

function stones(left: number, top: number, width: number): string {
	const joints = times(Math.floor(width / 18), (stone) => {
		const x = left + stone * 18;
		return `M${x + 9} ${top + 1}v5M${x + 18} ${top + 8}v6`;
	});
	return (
		area(`M${left} ${top}h${width}v${FOOT}h${-width}Z`, shaded(PALETTE.stone)) +
		line(`M${left + 1} ${top + 7}h${width - 2}${joints}`, darker(PALETTE.stone, 0.45), 1.4, 0.55)
	);
}

/** Draws a round wooden post. `y` is its lower end. */
export function pillar({ x = 0, y = 0, height = 60, width = 10, colour = PALETTE.red }): string {
	const wood = linear(lighter(colour, 0.2), darker(colour, 0.38), { x: 1, y: 0 });
	return `<rect x="${x - width / 2}" y="${y - height}" width="${width}" height="${height}" rx="2" fill="${wood}"/>`;
}

/** Draws two stone steps. The lower step ends 7 units below `y`. */
export function steps({ x = 0, y = 0, width = 52 }): string {
	return `<rect x="${x - width / 2}" y="${y - 7}" width="${width}" height="7" rx="2" fill="${lighter(PALETTE.stone, 0.4)}"/>
		<rect x="${x - width / 2 - 6}" y="${y - 1}" width="${width + 12}" height="8" rx="2.5" fill="${shaded(PALETTE.stone, 0.25)}"/>`;
}
