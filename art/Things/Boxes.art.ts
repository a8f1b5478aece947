import { type Art, dot, lighter, outlined, PALETTE, type Picture, place, QUALITY, radial, shadow } from "../Kit";
import { type Box, closedBox, openBox } from "./Objects/boxes";
import { PICTURES } from "./Paths";

/** Appearance of the chests. The first entry is chest 1. */
const BOXES: readonly Box[] = [
	// Chests of the chest tasks, for the grades C to SSS.
	{ colour: PALETTE.wood, emblem: "lock" },
	{ colour: QUALITY[1], emblem: "lock" },
	{ colour: QUALITY[2], emblem: "lock" },
	{ colour: QUALITY[3], emblem: "lock", hasGoldCorners: true },
	{ colour: QUALITY[4], emblem: "lock", hasGoldCorners: true },
	{ colour: QUALITY[5], emblem: "lock", hasGoldCorners: true },
	// Chests in the shop: a free chest, a chest for an ad, and four chests for diamonds.
	{ colour: PALETTE.teal, emblem: "ribbon" },
	{ colour: "#8a78e0", emblem: "film" },
	{ colour: "#58b4d8", emblem: "gem" },
	{ colour: "#3f8fe0", emblem: "gem" },
	{ colour: "#7468d8", emblem: "gem", hasGoldCorners: true },
	{ colour: "#c85ac8", emblem: "gem", hasGoldCorners: true },
	// Chests of the daily tasks.
	{ colour: "#b08a64", emblem: "star" },
	{ colour: "#8fa0c0", emblem: "star", hasGoldCorners: true },
	{ colour: "#f0a832", emblem: "star", hasGoldCorners: true },
];

/**
 * Size, origin and density of all chest pictures. The density is high, because the window that opens a chest shows the
 * picture at twice its size.
 */
const PLACING: Pick<Picture, "size" | "origin" | "density"> = { size: [130, 136], origin: [65, 122], density: 2 };

const pictures: Record<string, Picture> = {};
for (const [index, box] of BOXES.entries()) {
	pictures[PICTURES.closedBox.path(index + 1)] = { ...PLACING, draw: () => stand(closedBox(box)) };
	pictures[PICTURES.openBox.path(index + 1)] = {
		...PLACING,
		draw: () => shine(box.colour) + stand(openBox(box, false)),
	};
}
for (const id of PICTURES.emptyBox.ids) {
	pictures[PICTURES.emptyBox.path(id)] = { ...PLACING, draw: () => stand(openBox(BOXES[id - 1], true)) };
}

export default { group: "Boxes", pictures } satisfies Art;

function stand(box: string): string {
	return shadow({ y: 3, rx: 56, ry: 9 }) + place(outlined(box, 2), { scale: 1.2 });
}

function shine(colour: string): string {
	return dot(0, -74, 62, radial("#fffbd0ee", `${lighter(colour, 0.6)}00`, { x: 0.5, y: 0.5, radius: 0.5 }));
}
