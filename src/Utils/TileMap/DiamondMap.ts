import type { Point } from "@/Engine/Scene/Geometry";
import { ABS_Map } from "./ABS_Map";
import { type PointArgument, pointOf } from "./PointArgument";
import { SizedTile } from "./SizedTile";

export { DiamondTile as Tile, DiamondTileMap as Map };

class DiamondTile extends SizedTile {
	protected readonly mLocalVerticesPosList: readonly Readonly<Point>[] = this.corners();

	constructor(width: number, high: number, tilePos: Readonly<Point>) {
		super(width, high, tilePos, DiamondTile.GetLocalCenterPosByTilePos(tilePos, width, high));
	}

	/** Returns whether the point is in the tile. The edges belong to the tile. */
	static IsSameTileByLocalCenterPos(localPos: Point, center: Point, width: number, high: number): boolean {
		const [halfWidth, halfHigh] = [width / 2, high / 2];
		const distanceX = Math.abs(localPos.x - center.x);
		const distanceY = Math.abs(localPos.y - center.y);
		const isInBox = distanceX <= halfWidth && distanceY <= halfHigh;
		return isInBox && distanceX * halfHigh + distanceY * halfWidth <= halfWidth * halfHigh;
	}

	/** Returns the centre of a tile. Every second row is shifted to the right by half a tile. */
	static GetLocalCenterPosByTilePos({ x, y }: Readonly<Point>, width: number, high: number): Point {
		return { x: x * width + Math.abs(y % 2) * (width / 2), y: y * (high / 2) };
	}

	private corners(): Point[] {
		const { x, y } = this.mLocalCenterPos;
		return [
			{ x, y: y + this.mHalfHigh },
			{ x: x + this.mHalfWidth, y },
			{ x, y: y - this.mHalfHigh },
			{ x: x - this.mHalfWidth, y },
		];
	}
}

/** Map of diamond-shaped tiles. The tiles at the border extend beyond the map, to cover its corners. */
class DiamondTileMap extends ABS_Map<DiamondTile> {
	/** Number of tiles in each even row. */
	private readonly mTileMaxX: number;
	/** Number of tiles in each odd row. */
	private readonly mTileMinX: number;
	private readonly mTileMaxY: number;

	constructor(mapWidth: number, mapHigh: number, tileWidth: number, tileHigh: number) {
		super(mapWidth, mapHigh, tileWidth, tileHigh);
		const halves = Math.ceil((2 * mapWidth) / tileWidth) + 1;
		this.mTileMaxX = Math.ceil(halves / 2);
		this.mTileMinX = Math.floor(halves / 2);
		this.mTileMaxY = Math.ceil((2 * mapHigh) / tileHigh) + 1;
		this.CreateTiles();
	}

	/** Returns the tile that contains the point. On an edge, tiles in even rows are preferred. */
	GetTileByLocalPos(localPos: Readonly<Point>): DiamondTile | undefined {
		const { mTileWidth, mTileHigh } = this;
		// The point is in the tile `inner` or in one of the four tiles around it.
		const inner = { x: Math.floor(localPos.x / mTileWidth), y: 2 * Math.floor(localPos.y / mTileHigh) + 1 };
		const candidates = [...this.GetRoundTilePosArray_4Direction(inner), inner];
		const tilePos = candidates.find((pos) => DiamondTile.IsSameTileByTilePos(localPos, pos, mTileWidth, mTileHigh));
		return tilePos && this.GetTileByTilePos(tilePos);
	}

	GetRoundTilePosArray_4Direction(...tilePos: PointArgument): Point[] {
		const { x, y } = pointOf(tilePos);
		const left = y % 2 === 0 ? x - 1 : x;
		return [
			{ x: left, y: y - 1 },
			{ x: left + 1, y: y - 1 },
			{ x: left, y: y + 1 },
			{ x: left + 1, y: y + 1 },
		];
	}

	GetRoundTilePosArray_8Direction(...tilePos: PointArgument): Point[] {
		const { x, y } = pointOf(tilePos);
		return [
			...this.GetRoundTilePosArray_4Direction(x, y),
			{ x, y: y + 2 },
			{ x, y: y - 2 },
			{ x: x - 1, y },
			{ x: x + 1, y },
		];
	}

	private CreateTiles(): void {
		if (!this.hasSize) return;

		for (let y = 0; y < this.mTileMaxY; y++) {
			const count = y % 2 === 0 ? this.mTileMaxX : this.mTileMinX;
			for (let x = 0; x < count; x++) this.addTile(new DiamondTile(this.mTileWidth, this.mTileHigh, { x, y }));
		}
	}
}
