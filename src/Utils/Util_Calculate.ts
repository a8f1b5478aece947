import { engine } from "@/Engine/Running";

/** Decimal arithmetic without the usual rounding errors: 0.1 + 0.2 is exactly 0.3. */
export default class Util_Calculate {
	/**
	 * Rounds to 2 decimals if the absolute value is below 10, to 1 decimal if it is below 100, and otherwise to a whole
	 * number.
	 */
	static PreciseNumber(value: number): number {
		const size = Math.abs(value);
		const decimals = size < 10 ? 2 : size < 100 ? 1 : 0;
		return Math.sign(value) * Number(size.toFixed(decimals));
	}

	static AccurateAdd(a: number, b: number): number {
		return calculate(a, b, (wholeA, wholeB, scale) => (wholeA + wholeB) / scale);
	}

	static AccurateSub(a: number, b: number): number {
		return calculate(a, b, (wholeA, wholeB, scale) => (wholeA - wholeB) / scale);
	}

	static AccurateMul(a: number, b: number): number {
		return calculate(a, b, (wholeA, wholeB, scale) => (wholeA * wholeB) / scale ** 2);
	}

	static AccurateDiv(a: number, b: number): number {
		return calculate(a, b, (wholeA, wholeB) => wholeA / wholeB);
	}
}

/**
 * Multiplies both numbers by the same power of ten and passes the whole numbers to `operation`, which avoids the
 * rounding errors of decimals. Returns -1 if a number is missing.
 */
function calculate(a: number, b: number, operation: (wholeA: number, wholeB: number, scale: number) => number): number {
	try {
		const scale = 10 ** Math.max(decimalsOf(a), decimalsOf(b));
		return operation(Math.round(a * scale), Math.round(b * scale), scale);
	} catch (error) {
		engine.platform.console.error(error);
		return -1;
	}
}

/** Returns the number of decimals. Very small numbers are written like "1.5e-7", which has 8 decimals. */
function decimalsOf(value: number): number {
	const [digits, exponent = 0] = value.toString().split("e");
	const decimals = digits.split(".")[1]?.length ?? 0;
	return Math.max(0, decimals - Number(exponent));
}
