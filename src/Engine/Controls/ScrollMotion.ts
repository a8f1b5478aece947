import type { Point } from "../Scene/Geometry";

/** How far and when the finger moved lately: its speed at the moment of letting go. */
export class FingerSpeed {
	private moves: { at: number; by: Point }[] = [];

	reset(): void {
		this.moves = [];
	}

	add(at: number, by: Point): void {
		this.moves.push({ at, by });
		this.moves = this.moves.filter((move) => at - move.at <= MEMORY);
	}

	/** Per second; 0 when the finger has rested. */
	at(now: number): Point {
		const moves = this.moves.filter((move) => now - move.at <= MEMORY);
		const sum = moves.reduce((total, { by }) => ({ x: total.x + by.x, y: total.y + by.y }), { x: 0, y: 0 });
		return { x: (sum.x * 1000) / MEMORY, y: (sum.y * 1000) / MEMORY };
	}
}

/** Milliseconds that count for the speed. */
const MEMORY = 100;

/** A way from one place to another in a given time, fast first. */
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
