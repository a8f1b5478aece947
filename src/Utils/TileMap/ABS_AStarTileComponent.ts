import { engine } from "@/Engine/Running";
import type { Point } from "@/Engine/Scene/Geometry";
import type { Surface } from "@/Engine/Shapes/Surface";
import { TileComponent } from "./ABS_Tile";
import { EnumGridState } from "./EnumGridState";

const BLACK = 0x2e211a;
const COLOURS: Record<EnumGridState, number> = {
	[EnumGridState.Null]: 0xd8cfc0, // grey
	[EnumGridState.Begin]: 0xee5f42, // red
	[EnumGridState.End]: 0x3f8fe0, // blue
	[EnumGridState.Open]: 0xffdf63, // yellow
	[EnumGridState.Close]: 0xf79a3c, // orange
	[EnumGridState.Path]: 0x5cbf5a, // green
	[EnumGridState.Obstacles]: BLACK,
};

/** What a path finder reads and paints on a tile. */
export abstract class ABS_AStarTileComponent extends TileComponent {
	/** Several tiles may share one; without one nothing is painted. */
	Graphics: Surface | null = null;
	private mGridState = EnumGridState.Null;

	/** The tile may be walked on. */
	abstract get CanPass(): boolean;

	Draw(state: EnumGridState): Promise<void> {
		return this.DrawByVerticesPosList(state, this.Tile?.LocalVerticesPosList ?? []);
	}

	/** Takes a frame, so that a search can be watched. Start and end keep their colour until they are cleared. */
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
