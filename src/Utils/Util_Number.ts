import { engine } from "@/Engine/Running";

export class Util_Number {
	static readonly AngleOfOneRadian = 180 / Math.PI;
	static readonly RadianOfOneAngle = Math.PI / 180;

	/** Limits the value to the range between `a` and `b`. Returns undefined if an argument is NaN. */
	static Clamp(...args: [value: number, a?: number, b?: number]): number | undefined {
		const wrong = args.findIndex((arg) => Number.isNaN(arg));
		if (wrong >= 0) {
			engine.platform.console.error(`LimitNumber 第${wrong}个位置的参数错误`);
			return undefined;
		}
		const [value, a = 0, b = 1] = args;
		return Math.min(Math.max(value, Math.min(a, b)), Math.max(a, b));
	}

	static RadianToAngle(radians: number): number {
		return radians * Util_Number.AngleOfOneRadian;
	}

	static AngleToRadian(degrees: number): number {
		return degrees * Util_Number.RadianOfOneAngle;
	}

	static Floor(value: number): number {
		return Math.floor(value);
	}

	static Ceil(value: number): number {
		return Math.ceil(value);
	}

	/** Returns the longest side of a right triangle whose other sides are `a` and `b`. */
	static Pythagorean(a: number, b: number): number {
		return Math.hypot(a, b);
	}
}
