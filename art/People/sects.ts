import { PALETTE } from "../Kit";
import type { Person } from "./Person";

/** The six sects of heroes, in the order of their ids. Each sect has a hat or belt that its heroes wear by default. */
export const SECTS = [
	{ name: "灵溪剑门", clothes: { belt: PALETTE.gold } },
	{ name: "百花谷", clothes: { hat: "flower", hatColour: "#ff9cbc" } },
	{ name: "铁衣卫", clothes: { belt: "#b8342e" } },
	{ name: "清风帮", clothes: { hat: "straw" } },
	{ name: "碧落宫", clothes: { hat: "crown" } },
	{ name: "虎啸寨", clothes: { hat: "band" } },
] as const satisfies { name: string; clothes: Partial<Person> }[];

/**
 * The five elements, in the order of their ids. A hero's robe has one of the colours in `robes` of the hero's element.
 */
export const ELEMENTS = {
	metal: { id: 1, name: "金", robes: ["#f3c14b", "#cfd9ff", "#8088a8"], trim: "#fff6e0" },
	wood: { id: 2, name: "木", robes: ["#59b564", "#93d488", "#3fa08a"], trim: "#f3ffd8" },
	water: { id: 3, name: "水", robes: ["#4c9aec", "#3fc0c4", "#a58be8", "#8fa8e8"], trim: "#eaf8ff" },
	fire: { id: 4, name: "火", robes: ["#ee5a43", "#f59a35", "#c94a52", "#e8602e"], trim: "#ffe7b8" },
	earth: { id: 5, name: "土", robes: ["#b9834e", "#e6cc9a", "#a0674f", "#d8a45a"], trim: "#ffeccb" },
} as const;

export type Element = keyof typeof ELEMENTS;
