import type { SoundRecord } from "../Assets/Manifest";

/** Single playback of a sound. In a browser, the sound may stay silent until the player first touches the screen. */
export interface Voice {
	volume: number;
	/** Position in the sound, in seconds. */
	readonly time: number;
	pause(): void;
	resume(): void;
	stop(): void;
}

export interface VoiceOptions {
	loop: boolean;
	volume: number;
	/** Called once when the sound reaches its end. */
	ended?: () => void;
}

/**
 * Loads and plays sounds. In a run without a screen nothing is heard, but a playback still takes as long as its sound.
 */
export interface AudioOutput {
	/** Loads and decodes a sound. `folder` is the bundle's folder inside the folder of the built game. */
	load(folder: string, sound: SoundRecord): Promise<SoundSource>;
}

export interface SoundSource {
	readonly seconds: number;
	play(options: VoiceOptions): Voice;
	release(): void;
}
