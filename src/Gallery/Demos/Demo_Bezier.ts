import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Point } from "@/Engine/Scene/Geometry";
import type { Node } from "@/Engine/Scene/Node";
import { toLocal, toWorld } from "@/Engine/Scene/Space";
import { Shapes } from "@/Engine/Shapes/Shapes";
import { Util_Bezier } from "@/Utils/Util_Bezier";
import { GREEN, RED } from "./drawOutline";

const RADIUS = 3;

/** Draws a curve as a row of red dots, and its control points as green dots. Draws only once. */
export class Demo_Bezier extends Component {
	/** Parent of the control points. */
	@stored pointContainer!: Node;
	/** Number of dots between the first and the last dot. */
	@stored splitCount = 10;
	private mGraphics!: Shapes;
	private mWorldPosList: Point[] = [];

	override onLoad(): void {
		this.mWorldPosList = this.pointContainer.children.map((point) => toWorld(point, { x: 0, y: 0 }));
		this.mGraphics = this.node.addComponent(Shapes);
	}

	override start(): void {
		this.mGraphics.clear();
		this.drawDots(Util_Bezier.Bezier_Vector2_List(this.mWorldPosList, this.splitCount), RED);
		this.drawDots(this.mWorldPosList, GREEN);
	}

	private drawDots(worldPositions: readonly Point[], colour: number): void {
		for (const position of worldPositions) {
			const { x, y } = toLocal(this.node, position);
			this.mGraphics.circle(x, y, RADIUS);
		}
		this.mGraphics.fillColor = colour;
		this.mGraphics.fill();
	}
}
