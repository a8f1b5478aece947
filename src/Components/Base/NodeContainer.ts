import { engine } from "@/Engine/Running";
import type { Point, Size } from "@/Engine/Scene/Geometry";
import { Node } from "@/Engine/Scene/Node";
import { toLocal, toWorld } from "@/Engine/Scene/Space";

const containers = new WeakMap<Node, NodeContainer>();

/**
 * The rectangle that a node covers, worked out at every question. Only the node's own scale and angle count, not its ancestors'.
 * Corners: L, R, D and T are left, right, down and top.
 */
export class NodeContainer {
	/** How round a hole over it is. Touches count up to the corners. */
	Corner = 28;
	private mSideOffset: Point = { x: 0, y: 0 };

	constructor(private readonly mNode: Node) {}

	/** Each node has one, and so all who ask for it share its side offset. */
	static Create(node: Node): NodeContainer {
		const container = containers.get(node) ?? new NodeContainer(node);
		containers.set(node, container);
		return container;
	}

	/** For one or many, nodes or containers. */
	static CreateList(items?: unknown): NodeContainer[] {
		const list: unknown[] = Array.isArray(items) ? items : items ? [items] : [];
		if (list.length === 0 || list[0] instanceof NodeContainer) return list as NodeContainer[];
		if (list[0] instanceof Node) return (list as Node[]).map(NodeContainer.Create);

		engine.platform.console.error("RectTransmitTouch无法识别的参数");
		return [];
	}

	/** Widens the rectangle on each side, along the axes of the world. */
	set SideOffset(value: Point) {
		this.mSideOffset = value;
	}

	get Node(): Node {
		return this.mNode;
	}

	GetWorldPoints(): Point[] {
		return [this.GetLDPos(true), this.GetRDPos(true), this.GetRTPos(true), this.GetLTPos(true)];
	}

	IsContainerWorldPoint(point: Point): boolean {
		return this.IsContainerPoint(point, this.GetWorldPoints());
	}

	/** The corners as another node sees them. */
	GetNodeLocalPoints(node: Node): Point[] {
		return this.GetWorldPoints().map((point) => toLocal(node, point));
	}

	IsContainerNodeLocalPoint(node: Node, point: Point): boolean {
		return this.IsContainerPoint(point, this.GetNodeLocalPoints(node));
	}

	// ---- in the world, or from the node's anchor

	GetLDPos(isWorld: boolean): Point {
		return this.cornerAt(0, 0, isWorld);
	}

	GetRDPos(isWorld: boolean): Point {
		return this.cornerAt(1, 0, isWorld);
	}

	GetRTPos(isWorld: boolean): Point {
		return this.cornerAt(1, 1, isWorld);
	}

	GetLTPos(isWorld: boolean): Point {
		return this.cornerAt(0, 1, isWorld);
	}

	/** Without the side offset, like the size. */
	GetCenterPos(isWorld: boolean): Point {
		return this.pointAt(0.5, 0.5, isWorld);
	}

	GetSize(): Size {
		const { width, height, scaleX, scaleY } = this.mNode;
		return { width: width * scaleX, height: height * scaleY };
	}

	/** Scaled and turned like the node. */
	TransformPoint(x: number, y: number, isWorld: boolean): Point {
		const { angle, scaleX, scaleY } = this.mNode;
		const [cos, sin] = [Math.cos((angle * Math.PI) / 180), Math.sin((angle * Math.PI) / 180)];
		const anchor = isWorld ? toWorld(this.mNode, { x: 0, y: 0 }) : { x: 0, y: 0 };
		return {
			x: anchor.x + x * scaleX * cos - y * scaleY * sin,
			y: anchor.y + x * scaleX * sin + y * scaleY * cos,
		};
	}

	/** Whether the point lies in the rectangle with these corners, or on its edge. */
	IsContainerPoint(point: Point, corners: readonly Point[]): boolean {
		return corners.every((corner, index) => {
			const before = corners.at(index - 1) as Point;
			return (corner.x - point.x) * (corner.x - before.x) + (corner.y - point.y) * (corner.y - before.y) >= 0;
		});
	}

	/** 0 is left and down, 1 right and top. */
	private pointAt(across: number, up: number, isWorld: boolean): Point {
		const { width, height, anchorX, anchorY } = this.mNode;
		return this.TransformPoint(width * (across - anchorX), height * (up - anchorY), isWorld);
	}

	private cornerAt(across: 0 | 1, up: 0 | 1, isWorld: boolean): Point {
		const { x, y } = this.pointAt(across, up, isWorld);
		const offset = this.mSideOffset;
		return { x: x + (across ? offset.x : -offset.x), y: y + (up ? offset.y : -offset.y) };
	}
}
