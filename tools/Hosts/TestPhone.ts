import type { Clock } from "@/Engine/Time/Clock";
import type { Phone } from "./Phone";

/** A phone in a test: the clock is moved by hand, and the visitor does as he is told. */
export class TestPhone implements Phone {
	/** Seconds for which videos are watched; they run for `length`. */
	patience = 30;
	readonly length = 15;
	readonly shown: string[] = [];
	videos = 0;
	private readonly leaving: (() => void)[] = [];
	private readonly returning: (() => void)[] = [];

	constructor(private readonly clock: () => Clock) {}

	later(milliseconds: number, run: () => void): void {
		this.clock().alarm(run, milliseconds);
	}

	playVideo(onEnd: () => void): Promise<void> {
		this.videos++;
		if (this.patience >= this.length) this.later(this.length * 1000, onEnd);
		return new Promise((resolve) => this.later(Math.min(this.patience, this.length) * 1000 + 1, resolve));
	}

	onLeave(listener: () => void): void {
		this.leaving.push(listener);
	}

	onReturn(listener: () => void): void {
		this.returning.push(listener);
	}

	leave(): void {
		for (const listener of this.leaving) listener();
	}

	comeBack(): void {
		for (const listener of this.returning) listener();
	}

	show(what: string): void {
		this.shown.push(what);
	}
}
