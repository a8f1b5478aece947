/*
 * Replaces playback with arithmetic on the engine's clock. A voice adds the seconds played before
 * its last pause to the ticks since its last resume. An alarm on the same clock ends a voice that
 * does not loop, so the end comes only when that clock moves on.
 */
import type { SoundRecord } from "../Assets/Manifest";
import type { AudioOutput, SoundSource, Voice, VoiceOptions } from "../Platform/AudioOutput";
import type { Clock } from "../Time/Clock";

/** Audio output without any sound. Each playback still takes as long as its sound. */
export class SilentAudio implements AudioOutput {
	constructor(private readonly clock: Clock) {}

	async load(_folder: string, { seconds }: SoundRecord): Promise<SoundSource> {
		return { seconds, play: (options) => new SilentVoice(this.clock, seconds, options), release: () => {} };
	}
}

class SilentVoice implements Voice {
	volume: number;
	private playedBefore = 0;
	private startedAt: number | null = null;
	private cancelEnd = () => {};

	constructor(
		private readonly clock: Clock,
		private readonly seconds: number,
		private readonly options: VoiceOptions,
	) {
		this.volume = options.volume;
		this.resume();
	}

	get time(): number {
		const played = this.playedBefore + (this.startedAt === null ? 0 : (this.clock.ticks() - this.startedAt) / 1000);
		// After 5 seconds, a sound of 2 seconds is at 1 if it loops, otherwise at 2. The remainder
		// for a length of 0 would be NaN.
		return this.options.loop && this.seconds > 0 ? played % this.seconds : Math.min(played, this.seconds);
	}

	pause(): void {
		if (this.startedAt === null) return;

		// Must be read before `startedAt` is cleared, or the time since the last resume is lost.
		this.playedBefore = this.time;
		this.startedAt = null;
		this.cancelEnd();
	}

	resume(): void {
		if (this.startedAt !== null) return;

		this.startedAt = this.clock.ticks();
		if (!this.options.loop)
			this.cancelEnd = this.clock.alarm(() => this.end(), (this.seconds - this.playedBefore) * 1000);
	}

	stop(): void {
		this.pause();
		this.playedBefore = 0;
	}

	private end(): void {
		this.pause();
		this.options.ended?.();
	}
}
