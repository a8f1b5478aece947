import type { SoundRecord } from "../Assets/Manifest";

/** Single playback of a sound. */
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
	/** Called when the sound reaches its end. Never called if `loop` is true. */
	ended?: () => void;
}

/** Loads and plays sounds. */
export interface AudioOutput {
	/** Loads a sound. `folder` is the folder of the sound's bundle. */
	load(folder: string, sound: SoundRecord): Promise<SoundSource>;
}

export interface SoundSource {
	readonly seconds: number;
	play(options: VoiceOptions): Voice;
	release(): void;
}
