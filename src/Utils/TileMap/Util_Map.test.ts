/*
 * Checks tile layout, lookup by point, neighbours and invalid sizes for both kinds of map. Most
 * tests read two shared maps of 300 × 200 with tiles of 100 × 100. Tests that depend on ids or
 * other sizes create their own maps. The shared maps are not changed, so the order of the tests
 * does not matter.
 */
import { expect, test } from "vitest";
import type { Point } from "@/Engine/Scene/Geometry";
import * as Util_Map from "./Util_Map";

const { DiamondMap, RectMap } = Util_Map;

const rects = new RectMap.Map(300, 200, 100, 100);
const diamonds = new DiamondMap.Map(300, 200, 100, 100);

const pair = ({ x, y }: Point): [number, number] => [x, y];

test("diamond tiles cover the whole map, row by row; the tile ids of the next map continue the count", () => {
	// The width gives 600 / 100 + 1 = 7 half steps, split into 4 tiles in even rows and 3 in odd
	// rows. The height gives 400 / 100 + 1 = 5 rows, so there are 18 tiles.
	expect(diamonds.TileArray.map(({ TilePos }) => TilePos.y).join("")).toBe("000011122223334444");
	const centre = (x: number, y: number) => pair(diamonds.GetTileByTilePos(x, y)?.LocalCenterPos as Point);
	expect([centre(3, 0), centre(0, 1), centre(0, 4)]).toEqual([
		[300, 0],
		[50, 50],
		[0, 200],
	]);

	const before = new DiamondMap.Map(100, 100, 100, 100);
	const last = before.TileArray.at(-1)?.Id as number;
	const next = new RectMap.Map(250, 150, 100, 100);
	// Compares differences, because the counter is shared by all maps and the absolute ids depend
	// on how many tiles were created before.
	expect(next.TileArray.map(({ Id }) => Id - last)).toEqual([1, 2, 3, 4, 5, 6]);
	expect(next.GetTileByTileId(last + 4)?.TilePos).toEqual({ x: 0, y: 1 });
	expect(next.GetTileByTileId(last)).toBeUndefined();
});

// The point 120,30 lies on the edge between 1,0 and 1,1: its distances to both centres are 20 and
// 30 or 30 and 20, and 20 × 50 + 30 × 50 equals the limit of 2500. The even row is tried first and
// wins. One unit further up, 25,26 exceeds the limit for 0,0 and falls into 0,1.
test.each<[x: number, y: number, tile: [column: number, row: number]]>([
	[150, 40, [1, 1]],
	[120, 20, [1, 0]],
	[0, 0, [0, 0]],
	[120, 30, [1, 0]], // on an edge
	[25, 25, [0, 0]],
	[25, 26, [0, 1]],
	[-10, -10, [0, 0]],
])("the point (%d, %d) is in the diamond tile %j", (x, y, tile) => {
	const found = diamonds.GetTileByLocalPos({ x, y }) as Util_Map.ABS_Tile;
	expect(pair(found.TilePos)).toEqual(tile);
});

test("a rectangular map: a shared edge belongs to the right or upper tile, the far edge of the map to no tile", () => {
	const map = new RectMap.Map(300, 300, 100, 100);
	expect(map.GetTileByLocalPos({ x: 100, y: 50 })?.TilePos).toEqual({ x: 1, y: 0 });
	// 300 / 100 gives column 3, but the columns end at 2.
	expect(map.GetTileByLocalPos({ x: 300, y: 50 })).toBeUndefined();
});

test("neighbours have a fixed order and do not include tiles outside the map", () => {
	// Row 2 is even and not shifted, so its left neighbours are in column 0. In the odd row 1
	// below, they stay in column 1.
	expect(diamonds.GetRoundTilePosArray_4Direction(1, 2).map(pair)).toEqual([
		[0, 1],
		[1, 1],
		[0, 3],
		[1, 3],
	]);
	expect(diamonds.GetRoundTilePosArray_8Direction({ x: 1, y: 1 }).map(pair)).toEqual([
		[1, 0],
		[2, 0],
		[1, 2],
		[2, 2],
		[1, 3],
		[1, -1],
		[0, 1],
		[2, 1],
	]);
	// One of the eight positions, 1,-1, is below the map and is dropped.
	expect(diamonds.GetRoundTileArray_8Direction(1, 1)).toHaveLength(7);
	const corner = rects.GetRoundTileArray_8Direction(0, 0);
	expect(corner.map(({ TilePos }) => pair(TilePos))).toEqual([
		[1, 0],
		[0, 1],
		[1, 1],
	]);
});

test("a tile contains its centre and its corners", () => {
	const pointsOf = ({ LocalCenterPos, LocalVerticesPosList }: Util_Map.ABS_Tile) => [
		LocalCenterPos,
		...LocalVerticesPosList,
	];
	const inside = [
		...rects.TileArray.map((tile) => pointsOf(tile).every((point) => RectMap.Tile.IsTileByLocalPos(tile, point))),
		...diamonds.TileArray.map((tile) => pointsOf(tile).every((point) => DiamondMap.Tile.IsTileByLocalPos(tile, point))),
	];
	// Corners lie exactly on the edges, so this holds only while the shape tests use `<=`.
	expect(inside).not.toContain(false);
});

// Each size is tried as a tile size and as a map size, since one bad value must be enough to leave
// the map empty.
test.each([Number.NaN, 0, -5, Number.POSITIVE_INFINITY])("a size of %d gives a map without tiles", (size) => {
	const maps = [
		new RectMap.Map(300, 200, size, 100),
		new RectMap.Map(size, 200, 100, 100),
		new DiamondMap.Map(300, 200, 100, size),
		new DiamondMap.Map(300, size, 100, 100),
	];
	expect(maps.map(({ TileArray }) => TileArray.length)).toEqual([0, 0, 0, 0]);
});
