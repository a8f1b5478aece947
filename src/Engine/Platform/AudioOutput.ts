import type { SoundRecord } from "../Assets/Manifest";

/** A sound that is being heard, or waits for the first touch. */
export interface Voice {
	volume: number;
	/** Seconds from the sound's start. */
	readonly time: number;
	pause(): void;
	resume(): void;
	stop(): void;
}

export interface VoiceOptions {
	loop: boolean;
	volume: number;
	/** Called once when the sound has run out by itself. */
	ended?: () => void;
}

/** Decoded sounds going in, voices coming out. Without a screen nothing is heard, but voices last as long as their sounds. */
export interface AudioOutput {
	/** Loads and decodes; `folder` is the bundle's, relative to the built folder. */
	load(folder: string, sound: SoundRecord): Promise<SoundSource>;
}

export interface SoundSource {
	readonly seconds: number;
	play(options: VoiceOptions): Voice;
	release(): void;
}
