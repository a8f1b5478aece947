import { type Art, darker, dot, icon, lighter, line, linear, outlined, PALETTE, type Picture, shaded } from "../Kit";
import { CAVES } from "./Sights/caves";

/**
 * Size and origin of the boards on locked buildings. 0,0 is the middle of the picture, where the game writes a text.
 */
const BOARD: Pick<Picture, "size" | "origin"> = { size: [176, 156], origin: [88, 78] };

const lockedBoard = (colour: string): Picture => ({
	...BOARD,
	draw: () => board(colour, 122, icon("locked", { y: -44, size: 50 })),
});

export default {
	group: "Sites",
	pictures: {
		"Images/Map/LockDoor/normal": lockedBoard(PALETTE.wood),
		"Images/Map/LockDoor/plg1": lockedBoard(CAVES.dragon.colour),
		"Images/Map/LockDoor/xwt1": lockedBoard(CAVES.turtle.colour),
		"Images/Map/LockDoor/lys1": lockedBoard(CAVES.flame.colour),
		"Images/Map/LockDoor/zqt1": lockedBoard(CAVES.bird.colour),
		"Images/Map/LockSign/price": {
			...BOARD,
			draw: () => board(PALETTE.green, 164, icon("coin", { y: -44, size: 50 })),
		},
		// Board with the price of a building, for players who have enough gold.
		"Images/Map/LockSign/payable": {
			...BOARD,
			draw: () => board(PALETTE.gold, 164, icon("coin", { y: -44, size: 50 }), ["#ffd95e", "#f2a81d"]),
		},
		"Images/Map/LockSign/countdown": {
			...BOARD,
			draw: () => board(PALETTE.blue, 164, icon("hourglass-done", { y: -44, size: 50 })),
		},
		"Images/Map/LockSign/hammer": { size: [90, 90], origin: [45, 45], draw: () => icon("hammer", { size: 82 }) },
		"Images/Map/LockSign/dust": { size: [70, 50], origin: [35, 30], draw: dust },
	},
	clips: { "Games/Map/building": buildingClip() },
} satisfies Art;

const DARK_WOOD = [darker(PALETTE.wood, 0.42), darker(PALETTE.wood, 0.25)];

/** Draws a framed board around 0,0, with `thing` on its upper edge. */
function board(colour: string, width: number, thing: string, [from, to] = DARK_WOOD): string {
	const frame = `<rect x="${-width / 2}" y="-30" width="${width}" height="60" rx="16" fill="${shaded(colour, 0.4)}"/>`;
	const face = `<rect x="${7 - width / 2}" y="-23" width="${width - 14}" height="46" rx="10" fill="${linear(from, to)}"/>`;
	const shine = line(`M${18 - width / 2} -26H${width / 2 - 18}`, lighter(colour, 0.7), 3, 0.7);
	return outlined(frame + face + shine + thing, 2.6);
}

function dust(): string {
	const puffs = dot(-16, 0, 11, "#f3e3c4") + dot(0, -8, 15, "#fff4dc") + dot(17, 0, 12, "#f3e3c4");
	return `<g opacity=".9">${puffs}</g>`;
}

/** Returns a clip of a hammer that strikes twice. A cloud of dust appears at each strike. */
function buildingClip() {
	const strokes: [number, number][] = [
		[0, -34],
		[0.28, -40],
		[0.4, 26],
		[0.5, 14],
		[0.8, -40],
		[0.92, 26],
		[1.02, 14],
		[1.4, -34],
	];
	const puffs: [number, number][] = [
		[0, 0],
		[0.39, 0],
		[0.41, 230],
		[0.75, 0],
		[0.91, 0],
		[0.93, 230],
		[1.3, 0],
	];
	return {
		seconds: 1.4,
		loop: true,
		tracks: [
			{ path: "hammer", field: "angle" as const, keys: strokes },
			{ path: "dust", field: "opacity" as const, keys: puffs },
		],
	};
}
