import type { Clock } from "@/Engine/Time/Clock";
import type { Phone } from "./Phone";

/** Simulated phone for tests. The test moves the clock and decides what the player does. */
export class TestPhone implements Phone {
	/** Longest time that the player watches a video, in seconds. */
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
