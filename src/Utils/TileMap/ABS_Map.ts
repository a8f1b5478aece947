import type { Point } from "@/Engine/Scene/Geometry";
import type { ABS_Tile } from "./ABS_Tile";
import { type PointArgument, pointOf } from "./PointArgument";

/** Map that is divided into tiles. The origin of the map is its lower left corner. */
export abstract class ABS_Map<Tile extends ABS_Tile = ABS_Tile> {
	/** All tiles, row by row from the bottom, and from left to right in each row. */
	protected readonly mTileArray: Tile[] = [];
	/** Indexes in `mTileArray` by tile position. */
	private readonly mTileIndexDic = new Map<string, number>();
	/** Indexes in `mTileArray` by tile id. */
	private readonly mTileIdDic = new Map<number, number>();

	constructor(
		protected readonly mMapWidth: number,
		protected readonly mMapHigh: number,
		protected readonly mTileWidth: number,
		protected readonly mTileHigh: number,
	) {}

	get MapWidth(): number {
		return this.mMapWidth;
	}

	get MapHigh(): number {
		return this.mMapHigh;
	}

	get TileArray(): readonly Tile[] {
		return this.mTileArray;
	}

	GetTileByIndex(index: number): Tile | undefined {
		return this.mTileArray[index];
	}

	GetTileByTilePos(...tilePos: PointArgument): Tile | undefined {
		const index = this.mTileIndexDic.get(keyOf(pointOf(tilePos)));
		return index === undefined ? undefined : this.mTileArray[index];
	}

	GetTileByTileId(id: number): Tile | undefined {
		const index = this.mTileIdDic.get(id);
		return index === undefined ? undefined : this.mTileArray[index];
	}

	/** Returns the tiles that share an edge with the tile at this position. */
	GetRoundTileArray_4Direction(...tilePos: PointArgument): Tile[] {
		return this.GetRoundTileArray(pointOf(tilePos), (pos) => this.GetRoundTilePosArray_4Direction(pos));
	}

	/** Returns the tiles around the tile at this position. Tiles that share an edge come first. */
	GetRoundTileArray_8Direction(...tilePos: PointArgument): Tile[] {
		return this.GetRoundTileArray(pointOf(tilePos), (pos) => this.GetRoundTilePosArray_8Direction(pos));
	}

	abstract GetTileByLocalPos(localPos: Readonly<Point>): Tile | undefined;
	abstract GetRoundTilePosArray_4Direction(...tilePos: PointArgument): Point[];
	abstract GetRoundTilePosArray_8Direction(...tilePos: PointArgument): Point[];

	/** True if all sizes are positive, finite numbers. Otherwise the map has no tiles. */
	protected get hasSize(): boolean {
		const sizes = [this.mMapWidth, this.mMapHigh, this.mTileWidth, this.mTileHigh];
		return sizes.every((size) => Number.isFinite(size) && size > 0);
	}

	protected addTile(tile: Tile): void {
		this.mTileIndexDic.set(keyOf(tile.TilePos), this.mTileArray.length);
		this.mTileIdDic.set(tile.Id, this.mTileArray.length);
		this.mTileArray.push(tile);
	}

	private GetRoundTileArray(tilePos: Readonly<Point>, around: (tilePos: Readonly<Point>) => Point[]): Tile[] {
		return around(tilePos).flatMap((pos) => this.GetTileByTilePos(pos) ?? []);
	}
}

function keyOf({ x, y }: Readonly<Point>): string {
	return `${x}|${y}`;
}
