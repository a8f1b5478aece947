import { engine } from "@/Engine/Running";
import type { Point } from "@/Engine/Scene/Geometry";
import type { Surface } from "@/Engine/Shapes/Surface";
import { TileComponent } from "./ABS_Tile";
import { EnumGridState } from "./EnumGridState";

const BLACK = 0x2e211a;
const COLOURS: Record<EnumGridState, number> = {
	[EnumGridState.Null]: 0xd8cfc0, // beige
	[EnumGridState.Begin]: 0xee5f42, // red
	[EnumGridState.End]: 0x3f8fe0, // blue
	[EnumGridState.Open]: 0xffdf63, // yellow
	[EnumGridState.Close]: 0xf79a3c, // orange
	[EnumGridState.Path]: 0x5cbf5a, // green
	[EnumGridState.Obstacles]: BLACK,
};

/** Tile component for path searches. Says whether a path may cross the tile, and paints the tile. */
export abstract class ABS_AStarTileComponent extends TileComponent {
	/** Surface on which the tile is painted. If null, the tile is not painted. */
	Graphics: Surface | null = null;
	private mGridState = EnumGridState.Null;

	/** True if a path may cross the tile. */
	abstract get CanPass(): boolean;

	Draw(state: EnumGridState): Promise<void> {
		return this.DrawByVerticesPosList(state, this.Tile?.LocalVerticesPosList ?? []);
	}

	/**
	 * Paints the polygon in the state's colour, then waits one frame. A `Begin` or `End` tile keeps its colour until it
	 * is painted as `Null`.
	 */
	async DrawByVerticesPosList(state: EnumGridState, [first, ...others]: readonly Readonly<Point>[]): Promise<void> {
		const { Graphics } = this;
		if (!Graphics || !first) return;

		const isMarked = this.mGridState === EnumGridState.Begin || this.mGridState === EnumGridState.End;
		if (!isMarked || state === EnumGridState.Null) this.mGridState = state;
		Graphics.moveTo(first.x, first.y);
		for (const { x, y } of [...others, first]) Graphics.lineTo(x, y);
		Graphics.fillColor = COLOURS[this.mGridState];
		Graphics.fill();
		Graphics.strokeColor = BLACK;
		Graphics.stroke();
		await this.AwaitOneFrame();
	}

	AwaitOneFrame(): Promise<void> {
		return engine.waits.nextFrame();
	}
}
