import type { ABS_AStarTileComponent } from "./ABS_AStarTileComponent";
import type { ABS_Tile } from "./ABS_Tile";

/** Tile of a path search, with its costs and the previous tile on the path. */
export class AStarGrid {
	/** Cost of the path from the start to this tile. */
	G = 0;
	/** Estimated cost from this tile to the end. */
	H = 0;

	constructor(
		readonly Tile: ABS_Tile,
		readonly ParentGrid: AStarGrid | null = null,
	) {}

	get F(): number {
		return this.G + this.H;
	}

	get TileComponent(): ABS_AStarTileComponent {
		return this.Tile.Component as ABS_AStarTileComponent;
	}
}
