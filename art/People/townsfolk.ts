import type { Hat } from "./hats";
import type { Person } from "./Person";

/** People with a part in the story, including the player. */
export const TOWNSFOLK = {
	/** Girl with a lantern who shows new players the town. */
	guide: {
		robe: "#f7934c",
		trim: "#fff2cf",
		belt: "#d9483a",
		hair: "loops",
		hairColour: "#5a3328",
		hat: "flower",
		hatColour: "#ff9cbc",
		weapon: "lantern",
		eyeColour: "#b0602f",
	},
	oldMayor: {
		robe: "#8a6fb8",
		trim: "#f4e6c0",
		belt: "#d9a13c",
		hair: "elder",
		hairColour: "#eee9f2",
		hat: "scholar",
		hatColour: "#6a4f9c",
		beard: "#f6f2f8",
		face: "happy",
		weapon: "staff",
	},
	trader: {
		robe: "#5a4a86",
		trim: "#f0c04a",
		belt: "#c0503c",
		hair: "bald",
		hairColour: "#3d3348",
		hat: "hood",
		hatColour: "#6a55c9",
		moustache: "#3d3348",
		face: "cool",
		eyeColour: "#c98a2c",
		weapon: "bundle",
		cape: "#4a3c80",
	},
	sponsor: {
		robe: "#f2b93c",
		trim: "#fff6d8",
		belt: "#c8402f",
		hair: "topknot",
		hairColour: "#4a3630",
		hat: "cap",
		hatColour: "#c8402f",
		moustache: "#4a3630",
		face: "happy",
		weapon: "ingot",
	},
	player: {
		robe: "#4fae8c",
		trim: "#fff2cf",
		belt: "#e0563f",
		hair: "topknot",
		hairColour: "#4a3136",
		eyeColour: "#7a4a30",
	},
} satisfies Record<string, Person>;

/** Hats of the player in the ten portraits. Each portrait stands for ten player levels. */
const TITLE_HATS: readonly (Hat | undefined)[] = [
	undefined,
	"band",
	"straw",
	"cloth",
	"cap",
	"scholar",
	"official",
	"official",
	"crown",
	"beads",
];

/** Returns the appearance of the player with a title. `title` is a number from 1 to 10. */
export function playerPerson(title: number): Person {
	const grade = Math.ceil(title / 2) - 1;
	const robe = ["#4fae8c", "#5aa5dc", "#7f86e0", "#b072d8", "#e0655a"][grade];
	const hatColour = title === 6 || title === 7 ? "#4861b8" : "#e0563f";
	return { ...TOWNSFOLK.player, robe, hat: TITLE_HATS[title - 1], hatColour };
}
