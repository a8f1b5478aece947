import { Asset } from "../Assets/Asset";
import type { BundleSource } from "../Assets/BundleSource";
import type { SoundSource } from "../Platform/AudioOutput";
import { engine } from "../Running";

/** A decoded sound. Its name is the file's, without folder and ending: "tap_screen". */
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

	/** Nobody can stop it; for short effects. */
	playOnce(volume = 1): void {
		this.source.play({ loop: false, volume });
	}

	override release(): void {
		this.source.release();
	}
}
