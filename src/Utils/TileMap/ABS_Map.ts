import type { Point } from "@/Engine/Scene/Geometry";
import type { ABS_Tile } from "./ABS_Tile";
import { type Place, pointOf } from "./Place";

/** A flat map cut into tiles, which it makes itself and never changes. Its origin is its lower left corner. */
export abstract class ABS_Map<Tile extends ABS_Tile = ABS_Tile> {
	/** Row by row from the bottom, each from the left; the two below tell the place in it. */
	protected readonly mTileArray: Tile[] = [];
	private readonly mTileIndexDic = new Map<string, number>();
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

	GetTileByTilePos(...tilePos: Place): Tile | undefined {
		const index = this.mTileIndexDic.get(keyOf(pointOf(tilePos)));
		return index === undefined ? undefined : this.mTileArray[index];
	}

	GetTileByTileId(id: number): Tile | undefined {
		const index = this.mTileIdDic.get(id);
		return index === undefined ? undefined : this.mTileArray[index];
	}

	/** Those that share an edge with it. */
	GetRoundTileArray_4Direction(...tilePos: Place): Tile[] {
		return this.GetRoundTileArray(pointOf(tilePos), (pos) => this.GetRoundTilePosArray_4Direction(pos));
	}

	/** Those that share an edge, then those that share only a corner. */
	GetRoundTileArray_8Direction(...tilePos: Place): Tile[] {
		return this.GetRoundTileArray(pointOf(tilePos), (pos) => this.GetRoundTilePosArray_8Direction(pos));
	}

	abstract GetTileByLocalPos(localPos: Readonly<Point>): Tile | undefined;
	abstract GetRoundTilePosArray_4Direction(...tilePos: Place): Point[];
	abstract GetRoundTilePosArray_8Direction(...tilePos: Place): Point[];

	/** Of sizes that are no sizes there is no map. */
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
