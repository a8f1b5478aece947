import type { Point } from "../Scene/Geometry";

/** Measures how fast a finger has moved in the last moments. */
export class FingerSpeed {
	private moves: { at: number; by: Point }[] = [];

	reset(): void {
		this.moves = [];
	}

	add(at: number, by: Point): void {
		this.moves.push({ at, by });
		this.moves = this.moves.filter((move) => at - move.at <= MEASURING_TIME);
	}

	/** Returns the speed at the time `now`, in design units per second. */
	at(now: number): Point {
		const moves = this.moves.filter((move) => now - move.at <= MEASURING_TIME);
		const sum = moves.reduce((total, { by }) => ({ x: total.x + by.x, y: total.y + by.y }), { x: 0, y: 0 });
		return { x: (sum.x * 1000) / MEASURING_TIME, y: (sum.y * 1000) / MEASURING_TIME };
	}
}

/** Time over which the speed is measured, in milliseconds. */
const MEASURING_TIME = 100;

/** Movement between two points in a given time. The movement starts fast and becomes slower. */
export class TimedScroll {
	private elapsed = 0;

	constructor(
		private readonly from: Point,
		private readonly to: Point,
		private readonly seconds: number,
	) {}

	get isOver(): boolean {
		return this.elapsed >= this.seconds;
	}

	advance(dt: number): Point {
		this.elapsed += dt;
		if (this.isOver) return this.to;

		const progress = this.elapsed / this.seconds;
		const part = progress * (2 - progress);
		return { x: this.from.x + (this.to.x - this.from.x) * part, y: this.from.y + (this.to.y - this.from.y) * part };
	}
}
