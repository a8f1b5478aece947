/*
 * Divides a map into equal rectangles and finds tiles by point or by neighbourhood. The
 * constructor works out the number of columns and rows and creates the tiles, which the base class
 * indexes by position and id. Lookups then turn a point into a column and row and ask that index,
 * so a position outside the map gives undefined.
 */
import type { Point } from "@/Engine/Scene/Geometry";
import { ABS_Map } from "./ABS_Map";
import { type PointArgument, pointOf } from "./PointArgument";
import { SizedTile } from "./SizedTile";

export { RectTile as Tile, RectTileMap as Map };

class RectTile extends SizedTile {
	/**
	 * The initializer runs after `super` returns, so the centre and the half sizes that `corners`
	 * reads are already set.
	 */
	protected readonly mLocalVerticesPosList: readonly Readonly<Point>[] = this.corners();

	constructor(width: number, high: number, tilePos: Readonly<Point>) {
		super(width, high, tilePos, RectTile.GetLocalCenterPosByTilePos(tilePos, width, high));
	}

	/** Returns whether the point is in the tile. The edges belong to the tile. */
	static IsSameTileByLocalCenterPos(localPos: Point, center: Point, width: number, high: number): boolean {
		return Math.abs(localPos.x - center.x) <= width / 2 && Math.abs(localPos.y - center.y) <= high / 2;
	}

	static GetLocalCenterPosByTilePos({ x, y }: Readonly<Point>, width: number, high: number): Point {
		// With tiles of 100 × 100, tile 1,0 has its centre at 150,50.
		return { x: x * width + width / 2, y: y * high + high / 2 };
	}

	private corners(): Point[] {
		const { x, y } = this.mLocalCenterPos;
		const [left, right] = [x - this.mHalfWidth, x + this.mHalfWidth];
		const [bottom, top] = [y - this.mHalfHigh, y + this.mHalfHigh];
		return [
			{ x: right, y: top },
			{ x: right, y: bottom },
			{ x: left, y: bottom },
			{ x: left, y: top },
		];
	}
}

/** Map of rectangular tiles in rows and columns. */
class RectTileMap extends ABS_Map<RectTile> {
	private readonly mTileX: number;
	private readonly mTileY: number;

	constructor(mapWidth: number, mapHigh: number, tileWidth: number, tileHigh: number) {
		super(mapWidth, mapHigh, tileWidth, tileHigh);
		// Rounds up so that a partial tile still covers the border: a width of 250 with tiles of
		// 100 gives 3 columns, and the last one extends 50 beyond the map.
		this.mTileX = Math.ceil(mapWidth / tileWidth);
		this.mTileY = Math.ceil(mapHigh / tileHigh);
		// Must come last, because it reads both counts.
		this.CreateTiles();
	}

	/** Returns the tile that contains the point. On a shared edge, returns the tile on the right or above. */
	GetTileByLocalPos({ x, y }: Readonly<Point>): RectTile | undefined {
		return this.GetTileByTilePos(Math.floor(x / this.mTileWidth), Math.floor(y / this.mTileHigh));
	}

	GetRoundTilePosArray_4Direction(...tilePos: PointArgument): Point[] {
		const { x, y } = pointOf(tilePos);
		return [
			{ x, y: y - 1 },
			{ x: x + 1, y },
			{ x, y: y + 1 },
			{ x: x - 1, y },
		];
	}

	GetRoundTilePosArray_8Direction(...tilePos: PointArgument): Point[] {
		const { x, y } = pointOf(tilePos);
		return [
			...this.GetRoundTilePosArray_4Direction(x, y),
			{ x: x - 1, y: y - 1 },
			{ x: x + 1, y: y - 1 },
			{ x: x + 1, y: y + 1 },
			{ x: x - 1, y: y + 1 },
		];
	}

	private CreateTiles(): void {
		// Without this check, a tile width of 0 would give infinitely many columns and the loop
		// would not end.
		if (!this.hasSize) return;

		// Rows are the outer loop, because `TileArray` promises tiles row by row from the bottom.
		// Ids rise in the same order, and the finder uses them to break ties.
		for (let y = 0; y < this.mTileY; y++) {
			for (let x = 0; x < this.mTileX; x++) this.addTile(new RectTile(this.mTileWidth, this.mTileHigh, { x, y }));
		}
	}
}
