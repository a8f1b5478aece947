import type { Point } from "@/Engine/Scene/Geometry";
import { type PointArgument, pointOf } from "./PointArgument";

/** Data and functions that other code attaches to a tile. */
export class TileComponent {
	private mTile: ABS_Tile | null = null;

	get Tile(): ABS_Tile | null {
		return this.mTile;
	}

	/** Called by the tile when the component is attached to it. */
	SetTile(tile: ABS_Tile): void {
		this.mTile = tile;
	}
}

/** Tile of a map. The subclasses calculate the position and the shape of the tile. */
export abstract class ABS_Tile {
	/** Id of the newest tile. All maps share this counter, so that every tile has a different id. */
	private static sId = 0;

	private readonly mId = ++ABS_Tile.sId;
	private mComponent: TileComponent | null = null;
	protected abstract readonly mLocalCenterPos: Readonly<Point>;
	protected abstract readonly mLocalVerticesPosList: readonly Readonly<Point>[];

	constructor(private readonly mTilePos: Readonly<Point>) {}

	get Id(): number {
		return this.mId;
	}

	get LocalCenterPos(): Readonly<Point> {
		return this.mLocalCenterPos;
	}

	/** Column (`x`) and row (`y`) of the tile. */
	get TilePos(): Readonly<Point> {
		return this.mTilePos;
	}

	/** Corners of the tile, in the order in which the outline is drawn. */
	get LocalVerticesPosList(): readonly Readonly<Point>[] {
		return this.mLocalVerticesPosList;
	}

	get Component(): TileComponent | null {
		return this.mComponent;
	}

	set Component(component: TileComponent) {
		this.mComponent = component;
		component.SetTile(this);
	}

	static IsTileByTilePos(tile: ABS_Tile, ...tilePos: PointArgument): boolean {
		const { x, y } = pointOf(tilePos);
		return tile.TilePos.x === x && tile.TilePos.y === y;
	}

	static IsTileByTileId(tile: ABS_Tile, id: number): boolean {
		return tile.Id === id;
	}
}
