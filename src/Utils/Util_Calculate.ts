import { engine } from "@/Engine/Running";

/** Decimal arithmetic without the usual rounding errors: 0.1 + 0.2 is exactly 0.3. */
export default class Util_Calculate {
	/** Rounds a number. Small numbers keep more decimals: 1.23, 12.3, 123. */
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

/** Calls `operation` with both numbers scaled to whole numbers, to avoid rounding errors. Returns -1 after an error. */
function calculate(a: number, b: number, operation: (wholeA: number, wholeB: number, scale: number) => number): number {
	try {
		const scale = 10 ** Math.max(decimalsOf(a), decimalsOf(b));
		return operation(Math.round(a * scale), Math.round(b * scale), scale);
	} catch (error) {
		engine.platform.console.error(error);
		return -1;
	}
}

/** Returns the number of decimals. Also works for very small numbers, which look like "1.5e-7". */
function decimalsOf(value: number): number {
	const [digits, exponent = 0] = value.toString().split("e");
	const decimals = digits.split(".")[1]?.length ?? 0;
	return Math.max(0, decimals - Number(exponent));
}
