import { engine } from "@/Engine/Running";
import type { Point, Size } from "@/Engine/Scene/Geometry";
import { Node } from "@/Engine/Scene/Node";
import { toLocal, toWorld } from "@/Engine/Scene/Space";

const containers = new WeakMap<Node, NodeContainer>();

/**
 * Rectangle that a node covers. In method names, `LD` is the lower left corner and `RT` the upper right corner.
 * The world coordinates are wrong if an ancestor of the node is scaled or rotated.
 */
export class NodeContainer {
	/** Corner radius of the hole that `HollowOutRectMask` cuts over the node, in design units. */
	Corner = 28;
	private mSideOffset: Point = { x: 0, y: 0 };

	constructor(private readonly mNode: Node) {}

	/** Returns the container of a node. All calls for the same node return the same container. */
	static Create(node: Node): NodeContainer {
		const container = containers.get(node) ?? new NodeContainer(node);
		containers.set(node, container);
		return container;
	}

	/**
	 * Converts nodes into containers. Accepts a single node or container, or an array. Returns an empty list for other
	 * values.
	 */
	static CreateList(items?: unknown): NodeContainer[] {
		const list: unknown[] = Array.isArray(items) ? items : items ? [items] : [];
		if (list.length === 0 || list[0] instanceof NodeContainer) return list as NodeContainer[];
		if (list[0] instanceof Node) return (list as Node[]).map(NodeContainer.Create);

		engine.platform.console.error("RectTransmitTouch无法识别的参数");
		return [];
	}

	/**
	 * Margin that enlarges the rectangle, in design units: `x` at the sides, `y` at the top and bottom. The node must not
	 * be rotated.
	 */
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

	/** Returns the corners in the local coordinates of another node. */
	GetNodeLocalPoints(node: Node): Point[] {
		return this.GetWorldPoints().map((point) => toLocal(node, point));
	}

	IsContainerNodeLocalPoint(node: Node, point: Point): boolean {
		return this.IsContainerPoint(point, this.GetNodeLocalPoints(node));
	}

	// ---- geometry (in world coordinates if `isWorld` is true, otherwise relative to the node's anchor)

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

	GetCenterPos(isWorld: boolean): Point {
		return this.pointAt(0.5, 0.5, isWorld);
	}

	/** Returns the size of the node with its own scale, without the margin `SideOffset`. */
	GetSize(): Size {
		const { width, height, scaleX, scaleY } = this.mNode;
		return { width: width * scaleX, height: height * scaleY };
	}

	/** Applies the node's scale and rotation to a point that is relative to the node's anchor. */
	TransformPoint(x: number, y: number, isWorld: boolean): Point {
		const { angle, scaleX, scaleY } = this.mNode;
		const [cos, sin] = [Math.cos((angle * Math.PI) / 180), Math.sin((angle * Math.PI) / 180)];
		const anchor = isWorld ? toWorld(this.mNode, { x: 0, y: 0 }) : { x: 0, y: 0 };
		return {
			x: anchor.x + x * scaleX * cos - y * scaleY * sin,
			y: anchor.y + x * scaleX * sin + y * scaleY * cos,
		};
	}

	/** Returns whether the point is inside the rectangle with these corners or on its edge. */
	IsContainerPoint(point: Point, corners: readonly Point[]): boolean {
		return corners.every((corner, index) => {
			const before = corners.at(index - 1) as Point;
			return (corner.x - point.x) * (corner.x - before.x) + (corner.y - point.y) * (corner.y - before.y) >= 0;
		});
	}

	/** Returns a point of the node. `across` goes from 0 (left) to 1 (right), `up` goes from 0 (bottom) to 1 (top). */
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
