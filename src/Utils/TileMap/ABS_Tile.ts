import type { Point } from "@/Engine/Scene/Geometry";
import { type Place, pointOf } from "./Place";

/** What a user of the map keeps on a tile. */
export class TileComponent {
	private mTile: ABS_Tile | null = null;

	get Tile(): ABS_Tile | null {
		return this.mTile;
	}

	/** For the tile, when the component is put on it. */
	SetTile(tile: ABS_Tile): void {
		this.mTile = tile;
	}
}

/** A tile of a map. The layouts say where it stands and how it looks. */
export abstract class ABS_Tile {
	/** The maps of a run share it, so no two tiles have the same id. */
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

	/** Its column and row. */
	get TilePos(): Readonly<Point> {
		return this.mTilePos;
	}

	/** The corners, in the order in which the outline is drawn. */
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

	static IsTileByTilePos(tile: ABS_Tile, ...tilePos: Place): boolean {
		const { x, y } = pointOf(tilePos);
		return tile.TilePos.x === x && tile.TilePos.y === y;
	}

	static IsTileByTileId(tile: ABS_Tile, id: number): boolean {
		return tile.Id === id;
	}
}
