/*
 * Runs the finder on small maps of 100 × 100 tiles and compares its paths, warnings and painting
 * steps with fixed results. Tiles carry a component that can be blocked and that records its
 * painting in `painted`. Both this list and the headless run are renewed before each test, so
 * recorded steps and messages do not carry over.
 */
import { beforeEach, describe, expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import type { Point } from "@/Engine/Scene/Geometry";
import { Node } from "@/Engine/Scene/Node";
import { Shapes } from "@/Engine/Shapes/Shapes";
import * as Util_AStar from "./Util_AStar";
import { RectMap } from "./Util_Map";

const { EnumGridState, RectFinder } = Util_AStar;
const START = { x: 50, y: 50 };

let run: HeadlessRun;
let painted: string[];

beforeEach(() => {
	run = new HeadlessRun();
	painted = [];
});

class Ground extends Util_AStar.ABS_AStarTileComponent {
	isBlocked = false;

	override get CanPass(): boolean {
		return !this.isBlocked;
	}

	override Draw(state: Util_AStar.EnumGridState): Promise<void> {
		// Records the call before the inherited painting starts, so the list shows the order in
		// which the search asks for painting.
		painted.push(`${this.Tile?.TilePos.x},${this.Tile?.TilePos.y} ${EnumGridState[state]}`);
		return super.Draw(state);
	}
}

function finderFor(high: number, blocked: string[] = []): Util_AStar.ABS_Finder {
	const map = new RectMap.Map(300, high, 100, 100);
	const Graphics = new Node().addComponent(Shapes);
	for (const tile of map.TileArray) {
		const isBlocked = blocked.includes(`${tile.TilePos.x},${tile.TilePos.y}`);
		// The component must be attached before a search, since the finder treats a tile without
		// one as blocked.
		tile.Component = Object.assign(new Ground(), { isBlocked, Graphics });
	}
	return new RectFinder.Finder(map);
}

const text = (path: readonly Point[]) => path.map(({ x, y }) => `${x},${y}`).join(" ");

describe("the path over nine tiles", () => {
	// Around the blocked middle, both ways cost 40. The way through 2,1 opens the end tile first,
	// but the way through 1,2 then reaches it at the same cost and replaces it, because an open
	// tile is kept only if it is strictly cheaper.
	test.each([
		{ why: "straight across", blocked: [], end: "250,250", pathText: "150,150 250,250" },
		{ why: "around the blocked middle", blocked: ["1,1"], end: "250,250", pathText: "50,150 50,250 150,250 250,250" },
		{
			why: "not diagonally past a blocked tile",
			blocked: ["1,0"],
			end: "250,50",
			pathText: "50,150 150,150 250,150 250,50",
		},
		{ why: "empty if start and end are in the same tile", blocked: [], end: "80,20", pathText: "" },
		{
			why: "to the last tile of the search, if the end cannot be reached",
			blocked: ["0,1", "1,1", "2,0"],
			end: "250,250",
			pathText: "150,50 50,50",
		},
	])("$why", async ({ blocked, end, pathText }) => {
		const [x, y] = end.split(",").map(Number);
		const finder = finderFor(300, blocked);
		expect(text(finder.Find(START, { x, y }))).toBe(pathText);
		expect(text(await finder.DrawFind(START, { x, y }))).toBe(pathText);
		// `IsGraphics` is still false, so `DrawFind` did not call `Draw` either.
		expect(painted).toEqual([]);
	});
});

test("a search without a map or outside the map logs the reason", () => {
	const finder = finderFor(300);
	expect(finder.Find({ x: -10, y: 50 }, START)).toEqual([]);
	expect(finder.Find(START, { x: 150.5, y: 900 })).toEqual([]);
	// A width of NaN leaves the map without tiles, and this is reported before the positions are
	// looked up.
	expect(new RectFinder.Finder(new RectMap.Map(Number.NaN, 300, 100, 100)).Find(START, START)).toEqual([]);
	expect(new RectFinder.Finder(null).Find(START, START)).toEqual([]);
	expect(run.console.texts("warn")).toEqual([
		"地图不存在起始坐标(-10,50)",
		"地图不存在终点坐标(150.5,900)",
		"地图没有数据",
		"未设置地图",
	]);
});

test("a painted search paints one step per frame and resolves before the path is painted", async () => {
	const finder = finderFor(100);
	finder.IsGraphics = true;
	let pathText = "";
	finder.DrawFind(START, { x: 250, y: 50 }).then((path) => {
		pathText = text(path);
	});
	const frames: string[][] = [];
	for (let frame = 0; frame < 8; frame++) {
		frames.push(painted.splice(0));
		// The promise resolves although 2,0 is not painted as path yet, because `DrawFind` does
		// not await `DrawPath`.
		if (frame === 5) expect(pathText).toBe("150,50 250,50");
		await run.step();
	}
	// The start is not among the closed tiles, so 1,0 opens it again. For the same reason, the
	// unreachable case above ends at 50,50.
	expect(frames).toEqual([
		["0,0 Open", "2,0 Close", "1,0 Open"],
		["1,0 Close"],
		["0,0 Open"],
		["2,0 Open"],
		["2,0 Close"],
		["0,0 Open", "2,0 Close", "1,0 Path"],
		["2,0 Path"],
		[],
	]);
});
