import { engine } from "@/Engine/Running";
import type { Point } from "@/Engine/Scene/Geometry";

interface Point3 extends Point {
	z: number;
}

/**
 * Arguments of the curve functions: the control points (as a list or one by one), then one number. For
 * `Bezier_Vector2`, this number is the position on the curve. For `Bezier_Vector2_List`, it is the number of points to
 * calculate between the two ends.
 */
type Curve = [points: readonly Point[], last: number] | [...points: Point[], last: number];

/** Bézier curves and interpolation. A curve starts at the first control point and ends at the last. */
export class Util_Bezier {
	/** Limits the value to the range between the two bounds. */
	static Clamp(value: number, lower = 0, upper = 1): number {
		const wrong = [value, lower, upper].findIndex(Number.isNaN);
		if (wrong >= 0) {
			engine.platform.console.error(`LimitNumber 第${wrong}个位置的参数错误`);
			return Number.NaN;
		}
		return Math.min(Math.max(value, Math.min(lower, upper)), Math.max(lower, upper));
	}

	static Lerp_Number(a: number, b: number, t: number): number {
		const part = Util_Bezier.Clamp(t);
		return (1 - part) * a + part * b;
	}

	static Lerp_Vector2(a: Readonly<Point>, b: Readonly<Point>, t: number): Point {
		const part = Util_Bezier.Clamp(t);
		return { x: Util_Bezier.Lerp_Number(a.x, b.x, part), y: Util_Bezier.Lerp_Number(a.y, b.y, part) };
	}

	static Lerp_Vector3(a: Readonly<Point3>, b: Readonly<Point3>, t: number): Point3 {
		const part = Util_Bezier.Clamp(t);
		return { ...Util_Bezier.Lerp_Vector2(a, b, part), z: Util_Bezier.Lerp_Number(a.z, b.z, part) };
	}

	/** Returns a point of the curve. The last argument is the position on the curve, from 0 (start) to 1 (end). */
	static Bezier_Vector2(...curve: Curve): Point {
		const [points, t] = partsOf(curve);
		if (!hasEnough(points)) return { x: 0, y: 0 };

		const part = Util_Bezier.Clamp(t);
		if (part === 0) return points[0];
		if (part === 1) return points[points.length - 1];

		let left = points;
		while (left.length > 1) left = left.slice(1).map((point, i) => Util_Bezier.Lerp_Vector2(left[i], point, part));
		return left[0];
	}

	/** Returns points on the curve: both ends, and as many points between them as the last argument says. */
	static Bezier_Vector2_List(...curve: Curve): readonly Point[] {
		const [points, count] = partsOf(curve);
		if (!hasEnough(points)) return points;
		if (count < 0) {
			engine.platform.console.error("分割数量应该大于等于0");
			return points;
		}
		const steps = count + 1;
		return Array.from({ length: steps + 1 }, (_, step) => Util_Bezier.Bezier_Vector2(points, step / steps));
	}
}

function partsOf(curve: Curve): [points: readonly Point[], last: number] {
	return [curve.slice(0, -1).flat() as Point[], curve.at(-1) as number];
}

function hasEnough(points: readonly Point[]): boolean {
	if (points.length < 2) engine.platform.console.error("贝塞尔曲线参数数量不足");
	return points.length >= 2;
}
