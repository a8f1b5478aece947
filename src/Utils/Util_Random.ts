import { engine } from "@/Engine/Running";
import type { Point } from "@/Engine/Scene/Geometry";
import { Util_Number } from "./Util_Number";

export class Util_Random {
	/** Returns a random whole number from `min` to `max`. `max` itself is only possible if `inclusive` is true. */
	static RangeInt(min: number, max: number, inclusive = false): number {
		return min + Math.floor(engine.platform.random() * (max - min + (inclusive ? 1 : 0)));
	}

	/**
	 * Returns a random number between the two bounds. If `decimals` is above 0, rounds the number to so many decimal
	 * places.
	 */
	static RangeFloat(a: number, b: number, decimals = 0): number {
		if (a === b) return a;

		const value = Math.min(a, b) + engine.platform.random() * Math.abs(b - a);
		return decimals > 0 ? Number(value.toFixed(decimals)) : value;
	}

	/** Returns true with a probability of `chance` divided by `scale`. */
	static RangeBool(chance: number, scale = 1): boolean {
		return chance > Util_Random.RangeFloat(0, scale || 1);
	}

	static RangeArray<T>(list: readonly T[] | null | undefined): T | undefined {
		return list?.[Util_Random.RangeInt(0, list.length)];
	}

	static RangeDic<T>(dictionary: Record<string, T> | null | undefined): T | undefined {
		return Util_Random.RangeArray(Object.values(dictionary ?? {}));
	}

	static RangeMapKey<K>(map: ReadonlyMap<K, unknown>): K | undefined {
		return Util_Random.RangeArray([...map.keys()]);
	}

	static RangeMapValue<V>(map: ReadonlyMap<unknown, V>): V | undefined {
		return Util_Random.RangeArray([...map.values()]);
	}

	/** Returns a vector of length 1 with a random angle between two angles, in degrees. */
	static RangeNormalDir(from: number, to: number): Point {
		const angle = Util_Number.AngleToRadian(Util_Random.RangeFloat(from, to));
		return { x: Math.cos(angle), y: Math.sin(angle) };
	}

	/**
	 * Returns a random point in the rectangle between two corners. If `whole` is true, the coordinates are whole numbers.
	 */
	static RangeRectVector2(corner1: Point, corner2: Point, whole = false): Point {
		const between = whole ? Util_Random.RangeInt : Util_Random.RangeFloat;
		return { x: between(corner1.x, corner2.x), y: between(corner1.y, corner2.y) };
	}

	/** Returns a random point in the circle. Points near the centre are more frequent. */
	static RangeCircleVector2(centre: Point, radius: number): Point {
		const { x, y } = Util_Random.RangeNormalDir(0, 360);
		const distance = Util_Random.RangeFloat(0, radius);
		return { x: centre.x + x * distance, y: centre.y + y * distance };
	}

	/** Returns a random index. Indexes with a higher weight are more likely. Returns -1 if the list is empty. */
	static NumberAxisRandomArithmetic(weights: readonly number[] | null | undefined): number {
		if (!weights?.length) {
			engine.platform.console.error("传入的数组不能为空。");
			return -1;
		}
		if (weights.length === 1) return 0;

		const total = weights.reduce((sum, weight) => sum + weight);
		const draw = Util_Random.RangeFloat(0, total);
		let sum = 0;
		return weights.findIndex((weight) => {
			sum += weight;
			return sum >= draw;
		});
	}

	/** Returns a shuffled copy. Despite the function's name, the list itself does not change. */
	static ShuffleInPlace<T>(list: readonly T[]): T[] {
		const shuffled = [...list];
		for (let i = 0; i < shuffled.length - 1; i++) {
			const j = Util_Random.RangeInt(i, shuffled.length);
			[shuffled[i], shuffled[j]] = [shuffled[j], shuffled[i]];
		}
		return shuffled;
	}
}
