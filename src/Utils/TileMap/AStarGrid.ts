import type { ABS_AStarTileComponent } from "./ABS_AStarTileComponent";
import type { ABS_Tile } from "./ABS_Tile";

/** A tile as a search came to it: from where, and at what cost. */
export class AStarGrid {
	/** From the start to here. */
	G = 0;
	/** From here to the end, as far as can be told. */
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
