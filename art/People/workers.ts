import { PALETTE } from "../Kit";
import type { Face } from "./face";
import type { Hair } from "./hair";
import type { Hat } from "./hats";
import type { Person } from "./Person";

/** Clothes of the workers by building: the eight stores, then the four caves. */
const UNIFORMS: readonly { robe: string; apron: string }[] = [
	{ robe: "#e8664c", apron: "#fff3dc" }, // tavern
	{ robe: "#9a78dc", apron: "#ece2ff" }, // alchemy room
	{ robe: "#5673c4", apron: "#95603a" }, // smithy
	{ robe: "#f0954a", apron: "#ffe9b8" }, // general store
	{ robe: "#cfa64a", apron: "#b4763f" }, // stable
	{ robe: "#62b865", apron: "#ffffff" }, // clinic
	{ robe: "#6b8fd6", apron: "#c3c9dc" }, // armour shop
	{ robe: "#3fae9d", apron: "#f6e3bd" }, // antique shop
	{ robe: "#58b8c8", apron: "#9a6a44" }, // dragon cave
	{ robe: "#93a55c", apron: "#8a6040" }, // turtle cave
	{ robe: "#d86a55", apron: "#7d5240" }, // flame cave
	{ robe: "#ec8c9c", apron: "#a3704a" }, // bird cave
];

interface Wardrobe {
	hair: readonly Hair[];
	/** Hats by quality, two for each. Workers of a higher quality wear finer hats. */
	hats: readonly (Hat | undefined)[];
	/** Number that is added to the index in the lists of colours and faces. Makes men and women look more different. */
	listOffset: number;
}

const MEN: Wardrobe = {
	hair: ["topknot", "crop", "elder", "tail", "spiky", "bald", "curly", "parted"],
	hats: [undefined, undefined, "cloth", "cap", "scholar", "band", "crown", "crown"],
	listOffset: 0,
};
const WOMEN: Wardrobe = {
	hair: ["buns", "long", "chignon", "ponytail", "bob", "braid", "loops", "ringlets"],
	hats: [undefined, undefined, "scarf", "band", "flower", "hairpin", "phoenix", "phoenix"],
	listOffset: 3,
};

const HAIR_COLOURS = ["#3d3348", "#7a4a2c", "#2f3b66", "#a5622f", "#5b3a26", "#8a3b3b", "#d8a04a", "#50617a"];
const HAT_COLOURS = ["#ee5f42", "#4b93ea", "#5dbb57", "#9a6be0", "#f28bb0"];
const SKINS = ["#ffd9b3", "#ffe3c6", "#f3c096", "#e5ab7c"];
const EYES = ["#8a4b3a", "#4a7fb0", "#4c8a4c", "#8a5ab0"];
const FACES: readonly Face[] = ["kind", "happy", "gentle", "bold", "kind", "happy", "sleepy"];
const TRIMS = [PALETTE.cream, PALETTE.cream, "#e6d6ff", "#ffd75a"];

/** Returns the quality of a worker, 1 to 4. */
export const workerQuality = (id: number) => (Math.floor((id - 1) / 4) % 4) + 1;

/**
 * Returns the appearance of a worker. Each store and each cave has sixteen workers: one of each quality for each of its
 * four staff seats. Odd ids are men, even ids are women.
 */
export function workerPerson(id: number): Person {
	const building = Math.floor((id - 1) / 16);
	const { hair, hats, listOffset } = id % 2 ? MEN : WOMEN;
	/** Position among the men or the women of the building, 0 to 7. */
	const position = Math.floor(((id - 1) % 16) / 2);

	// Hair, colours and face use different formulas. Otherwise some workers of a building would look alike.
	const index = position + listOffset;
	const style = pick(hair, position * 3 + building);
	return {
		...UNIFORMS[building],
		trim: TRIMS[workerQuality(id) - 1],
		hair: style,
		hairColour: style === "elder" ? "#eee9f2" : pick(HAIR_COLOURS, index + building),
		hat: hats[position],
		hatColour: pick(HAT_COLOURS, index + building * 2),
		skin: pick(SKINS, index + building * 3),
		face: pick(FACES, index * 2 + building * 3),
		eyeColour: pick(EYES, index + building),
		beard: style === "elder" ? "#f6f2f8" : undefined,
		moustache: style === "bald" ? "#5a4034" : undefined,
	};
}

function pick<T>(choices: readonly T[], index: number): T {
	return choices[index % choices.length];
}
