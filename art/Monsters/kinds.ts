import { drawBat } from "./Kinds/bat";
import { drawBull } from "./Kinds/bull";
import { drawClam } from "./Kinds/clam";
import { drawCrab } from "./Kinds/crab";
import { drawDragon } from "./Kinds/dragon";
import { drawFlame } from "./Kinds/flame";
import { drawHatchling } from "./Kinds/hatchling";
import { drawOwl } from "./Kinds/owl";
import { drawPeacock } from "./Kinds/peacock";
import { drawSnail } from "./Kinds/snail";
import { drawSnake } from "./Kinds/snake";
import { drawSparrow } from "./Kinds/sparrow";
import { drawStone } from "./Kinds/stone";
import { drawTurtle } from "./Kinds/turtle";
import { drawVolcano } from "./Kinds/volcano";
import { drawWaterSpirit } from "./Kinds/waterSpirit";
import type { DrawMonster } from "./Look";
import type { MonsterMovement } from "./movements";

/**
 * Kind of monster. The kinds are numbered from 1, in the order of `MONSTER_KINDS`. Each kind has four monster ids, one
 * for each quality.
 */
export interface MonsterKind {
	/** Names for the qualities green, blue, purple and gold. */
	names: readonly [string, string, string, string];
	colours: readonly [string, string, string, string];
	/** Name of the spoils from this kind of monster. Their item id is 1000 plus the number of the kind. */
	spoil: string;
	movement: MonsterMovement;
	/** Distances from 0,0 to the left, right and upper edge of the drawing. */
	reach: readonly [left: number, right: number, up: number];
	draw: DrawMonster;
}

/** All kinds of monsters, four for each cave. */
export const MONSTER_KINDS: readonly MonsterKind[] = [
	// Monsters of the dragon cave
	{
		names: ["小青蛟", "碧水蛟", "紫鳞蛟", "金角蛟王"],
		colours: ["#5ec8a8", "#4b9fe8", "#9a6be0", "#f4b62f"],
		spoil: "龙鳞",
		movement: "hop",
		reach: [44, 54, 108],
		draw: drawDragon,
	},
	{
		names: ["小水灵", "寒水灵", "幽水灵", "圣泉水灵"],
		colours: ["#6fd0d8", "#4b9ff0", "#8d74ea", "#f79ac4"],
		spoil: "灵水珠",
		movement: "float",
		reach: [54, 57, 101],
		draw: drawWaterSpirit,
	},
	{
		names: ["小沙蟹", "青甲蟹", "紫钳蟹", "黄金蟹王"],
		colours: ["#f2a35c", "#4fb4c4", "#b078e6", "#f4b62f"],
		spoil: "蟹钳",
		movement: "crawl",
		reach: [64, 62, 93],
		draw: drawCrab,
	},
	{
		names: ["小河蚌", "蓝珠蚌", "紫霞蚌", "金珠蚌后"],
		colours: ["#8fd0a0", "#5fb0ee", "#c488ea", "#f6b83e"],
		spoil: "珍珠",
		movement: "hop",
		reach: [54, 54, 104],
		draw: drawClam,
	},
	// Monsters of the turtle cave
	{
		names: ["小草龟", "寒潭龟", "紫晶龟", "玄武金龟"],
		colours: ["#8fc95a", "#4fb0c8", "#a07ae0", "#f0a93a"],
		spoil: "龟甲",
		movement: "crawl",
		reach: [62, 59, 72],
		draw: drawTurtle,
	},
	{
		names: ["小田螺", "碧纹螺", "紫云螺", "金塔螺王"],
		colours: ["#c9a05a", "#58bda6", "#a07ae0", "#f4b62f"],
		spoil: "螺壳",
		movement: "crawl",
		reach: [52, 58, 92],
		draw: drawSnail,
	},
	{
		names: ["小石怪", "青苔石怪", "紫晶石怪", "黄金石王"],
		colours: ["#9db86a", "#5fb39a", "#a07ae0", "#f0b23e"],
		spoil: "灵石",
		movement: "hop",
		reach: [58, 60, 96],
		draw: drawStone,
	},
	{
		names: ["小竹蛇", "碧鳞蛇", "紫纹蛇", "金冠蛇王"],
		colours: ["#86c95a", "#41b8a8", "#9a6be0", "#f2b234"],
		spoil: "蛇牙",
		movement: "crawl",
		reach: [52, 60, 110],
		draw: drawSnake,
	},
	// Monsters of the flame cave
	{
		names: ["小火苗", "赤焰灵", "紫焰灵", "幽冥火王"],
		colours: ["#f58b3c", "#ee5a43", "#d858b8", "#7a6bf0"],
		spoil: "火种",
		movement: "float",
		reach: [52, 48, 101],
		draw: drawFlame,
	},
	{
		names: ["小熔岩", "赤熔岩", "紫熔岩", "熔岩巨王"],
		colours: ["#f58b3c", "#ee4f3c", "#b866e6", "#ffb62e"],
		spoil: "熔岩石",
		movement: "hop",
		reach: [52, 52, 96],
		draw: drawVolcano,
	},
	{
		names: ["小炭蝠", "赤翼蝠", "紫翼蝠", "金翼蝠王"],
		colours: ["#8c7a8e", "#e8604c", "#9a6be0", "#f0a93a"],
		spoil: "蝠翼",
		movement: "float",
		reach: [70, 66, 96],
		draw: drawBat,
	},
	{
		names: ["小火牛", "赤角牛", "紫角牛", "金角牛王"],
		colours: ["#d98a58", "#e8604c", "#a678e2", "#f4b03a"],
		spoil: "牛角",
		movement: "hop",
		reach: [64, 66, 102],
		draw: drawBull,
	},
	// Monsters of the bird cave
	{
		names: ["小黄雀", "橙羽雀", "赤羽雀", "紫霞朱雀"],
		colours: ["#ffca45", "#ff8a4a", "#ee4f5c", "#d84fd0"],
		spoil: "红羽",
		movement: "hop",
		reach: [38, 66, 97],
		draw: drawSparrow,
	},
	{
		names: ["蛋壳雏", "蓝蛋雏", "紫蛋雏", "金蛋凤雏"],
		colours: ["#8fd07a", "#5fb0ee", "#b078e6", "#ffb62e"],
		spoil: "凤凰蛋",
		movement: "hop",
		reach: [58, 56, 106],
		draw: drawHatchling,
	},
	{
		names: ["小翠鸟", "蓝孔雀", "紫孔雀", "金屏孔雀"],
		colours: ["#5cc27a", "#4b93ea", "#9a6be0", "#ea5c8c"],
		spoil: "彩翎",
		movement: "hop",
		reach: [62, 78, 94],
		draw: drawPeacock,
	},
	{
		names: ["小灰枭", "蓝目枭", "紫夜枭", "金瞳枭王"],
		colours: ["#b7a48e", "#6f9fd8", "#8a6cc8", "#f0b040"],
		spoil: "利爪",
		movement: "hop",
		reach: [43, 40, 101],
		draw: drawOwl,
	},
];
