import type { Point } from "@/Engine/Scene/Geometry";
import { ABS_AStarTileComponent, type EnumGridState } from "@/Utils/TileMap/Util_AStar";

/** Component of a tile that can be drawn in perspective. */
export class PerspectiveAStarTileComponent extends ABS_AStarTileComponent {
	isObstacles = false;
	/** Corners of the tile in perspective. If empty, the tile is drawn without perspective. */
	perspectiveVerticesPosList: readonly Point[] = [];

	override get CanPass(): boolean {
		return !this.isObstacles;
	}

	override Draw(state: EnumGridState): Promise<void> {
		const { perspectiveVerticesPosList: corners } = this;
		return corners.length > 0 ? this.DrawByVerticesPosList(state, corners) : super.Draw(state);
	}
}
