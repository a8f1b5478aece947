/*
 * Computes a perspective from the canvas rectangle to the quad between four handles, and draws
 * both outlines. Loading draws once and connects the handles. A drag then moves only the handle,
 * and its end reads the new corners, builds a new perspective and draws again.
 */
import { stored } from "@/Engine/Prefab/stored";
import { engine } from "@/Engine/Running";
import { Component } from "@/Engine/Scene/Component";
import type { Point } from "@/Engine/Scene/Geometry";
import type { Node } from "@/Engine/Scene/Node";
import type { NodeEvent } from "@/Engine/Scene/NodeEvent";
import type { Shapes } from "@/Engine/Shapes/Shapes";
import { Util_Perspective } from "@/Utils/Graphics/Util_Perspective";
import { boxOfSize } from "./boxOfSize";
import { drawOutline, GREEN, RED } from "./drawOutline";
import { followFinger } from "./followFinger";

/** Distorts a rectangle to fit four corners. The player can drag the corners. */
export class Demo extends Component {
	/** Loads after the other components, because they could still move the handles. */
	static executionOrder = 1;

	@stored Graphics!: Shapes;
	@stored LeftUp!: Node;
	@stored LeftDown!: Node;
	@stored RightUp!: Node;
	@stored RightDown!: Node;

	perspective!: Util_Perspective;
	rectPosArray: Point[] = [];
	quadPosArray: Point[] = [];

	override onLoad(): void {
		this.DrawQuad();
		for (const handle of this.handles) {
			handle.on("touch-move", this.OnMove, this);
			handle.on("touch-end", this.OnMoveEnd, this);
			// A cancelled touch can also leave the handle at a new place, so the drawing must be
			// updated here too.
			handle.on("touch-cancel", this.OnMoveEnd, this);
		}
	}

	OnMove(event: NodeEvent): void {
		followFinger(event);
	}

	OnMoveEnd(): void {
		this.DrawQuad();
	}

	DrawQuad(): void {
		const { width, height } = engine.scene.canvas;
		this.rectPosArray = boxOfSize(width, height);
		// Copies the positions, so later drags do not change the stored corners. Both arrays must
		// list the corners in the same order, because the perspective pairs them by index.
		this.quadPosArray = this.handles.map(({ x, y }) => ({ x, y }));
		this.perspective = new Util_Perspective(this.rectPosArray, this.quadPosArray);
		this.Graphics.clear();
		this.Draw(this.rectPosArray, GREEN);
		// Sends the corners through the perspective instead of drawing the handle positions
		// directly, so the red outline shows the result of the calculation.
		this.Draw(
			this.rectPosArray.map((corner) => this.perspective.GetDstPosBySrcPos(corner)),
			RED,
		);
	}

	Draw(corners: readonly Point[], colour: number, scale = 1): void {
		const scaled = corners.map(({ x, y }) => ({ x: x * scale, y: y * scale }));
		drawOutline(this.Graphics, scaled, colour);
	}

	/** Handles in the order of the corners that `boxOfSize` returns. */
	private get handles(): Node[] {
		return [this.LeftDown, this.RightDown, this.RightUp, this.LeftUp];
	}
}
