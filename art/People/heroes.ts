/*
 * Holds the table of heroes and turns an id into a complete `Person`. A line names an element and
 * a sect, and `heroPerson` looks both up and merges their clothes with the looks in the line
 * itself. The more specific source wins: element, then sect, then hero. The result is a new object
 * on each call, so the table isn't changed.
 */
import type { Person } from "./Person";
import { ELEMENTS, type Element, SECTS } from "./sects";
import type { Weapon } from "./weapons";

/**
 * Because of `Partial<Person>`, a line may override any feature of a person. `hair`, `hairColour`
 * and `weapon` are declared again to make them required, since neither the element nor the sect
 * supplies them.
 */
interface HeroLine extends Partial<Person> {
	name: string;
	/**
	 * Key in `ELEMENTS`, such as "fire", and not its numeric `id`.
	 */
	element: Element;
	/** Index of the robe's colour in the `robes` of the hero's element. Default: 0. */
	shade?: number;
	/** Id of the hero's sect. */
	sect: number;
	hair: Person["hair"];
	hairColour: string;
	weapon: Weapon;
}

/**
 * All heroes, in the order of their ids. The first id is 1. Clothes that are missing here come from the hero's element
 * and sect.
 */
// biome-ignore format: a table reads best line by line
export const HEROES: readonly HeroLine[] = [
	{ name: "青衣剑客", element: "wood", sect: 1, hair: "topknot", hairColour: "#3d3348", weapon: "sword" },
	{ name: "红莲女侠", element: "fire", sect: 2, hair: "ponytail", hairColour: "#6b2a2a", weapon: "sabre" },
	{ name: "听雨书生", element: "water", sect: 1, hair: "crop", hairColour: "#3b3f5e", weapon: "fan", hat: "scholar" },
	{ name: "铁壁将军", element: "fire", shade: 2, sect: 3, hair: "bob", hairColour: "#5d4037", weapon: "spear", face: "bold", hat: "helmet", armour: true },
	{ name: "蓑衣刀客", element: "earth", sect: 4, hair: "long", hairColour: "#4d3b33", weapon: "sabre", face: "cool", cape: "#c99a55" },
	{ name: "仙鹤道长", element: "water", shade: 3, sect: 1, hair: "elder", hairColour: "#eee9f2", weapon: "staff", face: "happy", beard: "#f6f2f8" },
	{ name: "药谷小师妹", element: "wood", shade: 1, sect: 2, hair: "buns", hairColour: "#7a4a2c", weapon: "gourd", face: "gentle" },
	{ name: "伏虎罗汉", element: "fire", shade: 1, sect: 3, hair: "bald", hairColour: "#3a2a2a", weapon: "ringStaff", face: "bold" },
	{ name: "雪山琴女", element: "metal", shade: 1, sect: 5, hair: "long", hairColour: "#c9d3fb", weapon: "flute", eyeColour: "#5a7fe0" },
	{ name: "烈火狂锤", element: "fire", shade: 3, sect: 6, hair: "spiky", hairColour: "#d9482c", weapon: "hammer", face: "bold", hatColour: "#f9bf3b" },
	{ name: "烟雨伞娘", element: "water", shade: 2, sect: 2, hair: "bob", hairColour: "#2f3b66", weapon: "umbrella" },
	{ name: "穿云箭手", element: "wood", shade: 2, sect: 6, hair: "tail", hairColour: "#c0793a", weapon: "bow", hatColour: "#ee5f42" },
	{ name: "影门刺客", element: "metal", shade: 2, sect: 3, hair: "spiky", hairColour: "#3f3a5c", weapon: "sword", face: "cool", hat: "hood", eyeColour: "#d0405a" },
	{ name: "逍遥酒仙", element: "earth", shade: 1, sect: 4, hair: "topknot", hairColour: "#5a4034", weapon: "gourd", face: "happy", hat: "strawBehind", moustache: "#5a4034" },
	{ name: "金刀公子", element: "metal", sect: 5, hair: "tail", hairColour: "#5b3a26", weapon: "sabre", belt: "#d0463a" },
	{ name: "熊猫山客", element: "earth", shade: 2, sect: 6, hair: "bob", hairColour: "#3a2d2d", weapon: "spear", hatColour: "#5dbb57" },
	{ name: "碧水宫主", element: "water", shade: 1, sect: 5, hair: "long", hairColour: "#1f5a78", weapon: "staff", cape: "#2d8fb0" },
	{ name: "赤脚农侠", element: "earth", shade: 3, sect: 4, hair: "spiky", hairColour: "#6a4a32", weapon: "hammer", boots: "#eab889" },
];

/**
 * `id` must be a whole number from 1 to the length of `HEROES`. Outside that range there is no
 * line to take apart and the call throws. Inserting a line in the middle of the table changes the
 * ids of the heroes after it.
 */
export const heroPerson = (id: number): Person => {
	// Whatever isn't named here ends up in `looks` and so in the person. A new field that only
	// describes the line has to be taken out here too.
	const { name, element, shade = 0, sect, ...looks } = HEROES[id - 1];
	// `shade` must fit the element: metal and wood have three robes, the others four. Hero 4 has
	// fire and shade 2, which gives "#c94a52".
	const { robes, trim } = ELEMENTS[element];
	// Later spreads win. Hero 14 gets "straw" from sect 4, then his own "strawBehind" replaces it.
	return { robe: robes[shade], trim, ...SECTS[sect - 1].clothes, ...looks };
};
