import { type Box, boxContains, type Point } from "@/Engine/Scene/Geometry";
import { Node } from "@/Engine/Scene/Node";
import { toWorld } from "@/Engine/Scene/Space";

/** Position of one rectangle relative to a second rectangle. */
export enum Util_EnumSurroundType {
	/** The first rectangle is inside the second and touches no edge. */
	All_Surrounded,
	Equal_Surrounded,
	/** All other cases in which the rectangles overlap or touch. */
	Some_Surrounded,
	None_Surrounded,
}

/** Compares points, circles and rectangles in world coordinates. Ignores the scale and rotation of nodes. */
export class Util_GraphicsCalculate {
	static GetWorldRect(area: Box | Node): Box {
		if (!(area instanceof Node)) return area;

		const { width, height, anchorX, anchorY } = area;
		const anchor = toWorld(area, { x: 0, y: 0 });
		return { x: anchor.x - width * anchorX, y: anchor.y - height * anchorY, width, height };
	}

	static IsPointInRect(point: Point, area: Box | Node): boolean {
		return boxContains(Util_GraphicsCalculate.GetWorldRect(area), point);
	}

	/** Returns whether the circle and the rectangle overlap or touch. Touching only a corner does not count. */
	static IsCircleInRect(centre: Point, radius: number, area: Box | Node): boolean {
		const { x, y, width, height } = Util_GraphicsCalculate.GetWorldRect(area);
		const distanceX = Math.max(x - centre.x, 0, centre.x - (x + width));
		const distanceY = Math.max(y - centre.y, 0, centre.y - (y + height));
		return distanceX === 0 || distanceY === 0
			? distanceX + distanceY <= radius
			: Math.hypot(distanceX, distanceY) < radius;
	}

	static SurroundStateByRectToRect(first: Box | Node, second: Box | Node): Util_EnumSurroundType {
		const a = edgesOf(Util_GraphicsCalculate.GetWorldRect(first));
		const b = edgesOf(Util_GraphicsCalculate.GetWorldRect(second));
		if (a.left === b.left && a.right === b.right && a.bottom === b.bottom && a.top === b.top) {
			return Util_EnumSurroundType.Equal_Surrounded;
		}
		if (a.left > b.right || a.right < b.left || a.bottom > b.top || a.top < b.bottom) {
			return Util_EnumSurroundType.None_Surrounded;
		}
		const isInside = a.left > b.left && a.right < b.right && a.bottom > b.bottom && a.top < b.top;
		return isInside ? Util_EnumSurroundType.All_Surrounded : Util_EnumSurroundType.Some_Surrounded;
	}
}

function edgesOf({ x, y, width, height }: Box) {
	return { left: x, right: x + width, bottom: y, top: y + height };
}
