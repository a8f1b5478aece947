import { Asset } from "../Assets/Asset";
import type { BundleSource } from "../Assets/BundleSource";
import type { SoundSource } from "../Platform/AudioOutput";
import { engine } from "../Running";

/** Sound of a bundle, ready to be played. */
export class Sound extends Asset {
	constructor(
		path: string,
		readonly source: SoundSource,
	) {
		super(path);
	}

	static find(source: BundleSource, path: string): (() => Promise<Sound>) | undefined {
		const record = source.manifest.sounds[path];
		return record && (async () => new Sound(path, await engine.platform.audio.load(source.name, record)));
	}

	get seconds(): number {
		return this.source.seconds;
	}

	/** Plays the sound once. The sound cannot be stopped, so use this method only for short effects. */
	playOnce(volume = 1): void {
		this.source.play({ loop: false, volume });
	}

	override release(): void {
		this.source.release();
	}
}
