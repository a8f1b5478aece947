import type { Point } from "@/Engine/Scene/Geometry";
import { ABS_Tile } from "./ABS_Tile";
import { type PointArgument, pointOf } from "./PointArgument";

/** Static functions that each tile class must have. They depend on the shape of the tiles. */
interface TileShape {
	IsSameTileByLocalCenterPos(localPos: Point, center: Point, width: number, high: number): boolean;
	GetLocalCenterPosByTilePos(tilePos: Readonly<Point>, width: number, high: number): Point;
}

/** Tile of a map whose tiles all have the same size. */
export abstract class SizedTile extends ABS_Tile {
	readonly mHalfWidth: number;
	readonly mHalfHigh: number;

	constructor(
		readonly mWidth: number,
		readonly mHigh: number,
		tilePos: Readonly<Point>,
		protected readonly mLocalCenterPos: Readonly<Point>,
	) {
		super(tilePos);
		this.mHalfWidth = mWidth / 2;
		this.mHalfHigh = mHigh / 2;
	}

	static IsTileByLocalPos(this: TileShape, tile: SizedTile, ...localPos: PointArgument): boolean {
		return this.IsSameTileByLocalCenterPos(pointOf(localPos), tile.LocalCenterPos, tile.mWidth, tile.mHigh);
	}

	static IsSameTileByTilePos(this: TileShape, localPos: Point, tilePos: Point, width: number, high: number): boolean {
		const center = this.GetLocalCenterPosByTilePos(tilePos, width, high);
		return this.IsSameTileByLocalCenterPos(localPos, center, width, high);
	}
}
