/*
 * Keeps the settings of a sound apart from its current playback, which `voice` holds and which is
 * null when there is none. Volume and mute also reach a voice that is already playing, through
 * `updateVolume`.
 */
import type { Voice } from "../Platform/AudioOutput";
import { stored } from "../Prefab/stored";
import { Component } from "../Scene/Component";
import type { Sound } from "./Sound";

/** Plays one sound at a time. Changes of `sound` and `loop` take effect at the next `play`. */
export class AudioSource extends Component {
	@stored sound: Sound | null = null;
	@stored loop = false;
	private loudness = 1;
	private isMuted = false;
	private voice: Voice | null = null;

	@stored get volume(): number {
		return this.loudness;
	}

	set volume(value: number) {
		// Values outside 0 to 1 move to the nearest limit, so 1.5 becomes 1.
		this.loudness = Math.min(1, Math.max(0, value));
		this.updateVolume();
	}

	@stored get mute(): boolean {
		return this.isMuted;
	}

	set mute(value: boolean) {
		this.isMuted = value;
		this.updateVolume();
	}

	/** Plays the sound from its beginning. */
	play(): void {
		// Without this, a second call would lose the reference to the old voice, and `stop` could
		// no longer reach it.
		this.stop();
		const ended = () => {
			this.voice = null;
		};
		this.voice = this.sound?.source.play({ loop: this.loop, volume: this.heardVolume, ended }) ?? null;
	}

	pause(): void {
		this.voice?.pause();
	}

	resume(): void {
		this.voice?.resume();
	}

	stop(): void {
		this.voice?.stop();
		this.voice = null;
	}

	get isPlaying(): boolean {
		// Stays true during a pause, because `pause` keeps the voice.
		return this.voice !== null;
	}

	override onDestroy(): void {
		this.stop();
	}

	private get heardVolume(): number {
		// Muting leaves `loudness` unchanged, so unmuting restores the earlier volume.
		return this.isMuted ? 0 : this.loudness;
	}

	private updateVolume(): void {
		if (this.voice) this.voice.volume = this.heardVolume;
	}
}
