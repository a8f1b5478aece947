import type { Point } from "@/Engine/Scene/Geometry";
import { ABS_AStarTileComponent, type EnumGridState } from "@/Utils/TileMap/Util_AStar";

/** A tile that is seen from aside. */
export class PerspectiveAStarTileComponent extends ABS_AStarTileComponent {
	isObstacles = false;
	/** Empty: as it lies on the map. */
	perspectiveVerticesPosList: readonly Point[] = [];

	override get CanPass(): boolean {
		return !this.isObstacles;
	}

	override Draw(state: EnumGridState): Promise<void> {
		const { perspectiveVerticesPosList: corners } = this;
		return corners.length > 0 ? this.DrawByVerticesPosList(state, corners) : super.Draw(state);
	}
}
