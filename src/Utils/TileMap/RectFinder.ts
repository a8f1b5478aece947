/*
 * Supplies the step costs and the neighbour rule with which the inherited search loop runs on a
 * rectangular grid. The loop asks for the tiles next to the current one, then computes the cost so
 * far and the estimate for each of them.
 */
import type { Point } from "@/Engine/Scene/Geometry";
import type { ABS_AStarTileComponent } from "./ABS_AStarTileComponent";
import { ABS_Finder } from "./ABS_Finder";
import type { ABS_Tile } from "./ABS_Tile";
import type { AStarGrid } from "./AStarGrid";

export { EightWayFinder as Finder };

const [LEFT, RIGHT, UP, DOWN]: Point[] = [
	{ x: -1, y: 0 },
	{ x: 1, y: 0 },
	{ x: 0, y: 1 },
	{ x: 0, y: -1 },
];

/** Finds paths on a `RectMap` in eight directions. Does not step diagonally past a blocked tile. */
class EightWayFinder extends ABS_Finder {
	/**
	 * A diagonal is about 1.4 times as long as a straight step; 10 and 14 keep that ratio in whole
	 * numbers.
	 */
	private readonly mCostStraight = 10;
	private readonly mCostDiagonal = 14;

	override CalculateG(parent: AStarGrid, grid: AStarGrid): number {
		const [from, to] = [parent.Tile.TilePos, grid.Tile.TilePos];
		const isStraight = from.x === to.x || from.y === to.y;
		return parent.G + (isStraight ? this.mCostStraight : this.mCostDiagonal);
	}

	override CalculateH(grid: AStarGrid, end: AStarGrid): number {
		const [from, to] = [grid.Tile.TilePos, end.Tile.TilePos];
		// Counts a diagonal as two straight steps: from 0,0 to 2,2 this gives 40, while two
		// diagonal steps cost 28.
		return this.mCostStraight * (Math.abs(to.x - from.x) + Math.abs(to.y - from.y));
	}

	override GetCanPassTileArray({ TilePos }: ABS_Tile): ABS_Tile[] {
		const side = (step: Point) => this.passableTile(TilePos.x + step.x, TilePos.y + step.y);
		// Both sides next to the corner must be passable, otherwise the result is undefined and
		// the filter below drops it.
		const corner = (across: Point, along: Point) =>
			side(across) && side(along) && this.passableTile(TilePos.x + across.x, TilePos.y + along.y);
		const tiles = [
			...[UP, DOWN, LEFT, RIGHT].map(side),
			corner(LEFT, UP),
			corner(RIGHT, UP),
			corner(LEFT, DOWN),
			corner(RIGHT, DOWN),
		];
		return tiles.filter((tile) => tile !== undefined);
	}

	private passableTile(x: number, y: number): ABS_Tile | undefined {
		const tile = this.mMap?.GetTileByTilePos(x, y);
		// A position outside the map and a tile without a component count as blocked.
		return (tile?.Component as ABS_AStarTileComponent | undefined)?.CanPass ? tile : undefined;
	}
}
