import type { Voice } from "../Platform/AudioOutput";
import type { Sound } from "./Sound";

/**
 * Plays sounds without a component. `play` returns a number (handle) for the other methods. A handle is never 0.
 * Handles of ended sounds are ignored.
 */
export class AudioHandles {
	private readonly voices = new Map<number, Voice>();
	private lastHandle = 0;

	play(sound: Sound, loop = false, volume = 1): number {
		const handle = ++this.lastHandle;
		this.voices.set(handle, sound.source.play({ loop, volume, ended: () => this.voices.delete(handle) }));
		return handle;
	}

	pause(handle: number): void {
		this.voices.get(handle)?.pause();
	}

	resume(handle: number): void {
		this.voices.get(handle)?.resume();
	}

	stop(handle: number): void {
		this.voices.get(handle)?.stop();
		this.voices.delete(handle);
	}

	setVolume(handle: number, volume: number): void {
		const voice = this.voices.get(handle);
		if (voice) voice.volume = volume;
	}

	stopAll(): void {
		for (const handle of [...this.voices.keys()]) this.stop(handle);
	}
}
