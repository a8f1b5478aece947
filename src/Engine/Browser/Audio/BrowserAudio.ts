import type { SoundRecord } from "../../Assets/Manifest";
import { SilentAudio } from "../../Headless/SilentAudio";
import type { AudioOutput, SoundSource } from "../../Platform/AudioOutput";
import { BrowserClock } from "../BrowserClock";
import { readFile, retryIfOffline } from "../readFile";
import { BrowserVoice } from "./BrowserVoice";
import { openMixer } from "./openMixer";

const TYPES: Record<string, string> = {
	ogg: 'audio/ogg; codecs="vorbis"',
	mp3: "audio/mpeg",
};

/** Greatest length of a sound effect, in seconds. Longer sounds count as music. */
const LONGEST_EFFECT = 10;

interface Device {
	context: AudioContext;
	mixer: AudioNode;
}

/** Plays sounds in the browser. The browser may stay silent until the player touches the page. */
export class BrowserAudio implements AudioOutput {
	private device: Device | null = null;
	private readonly silence = new SilentAudio(new BrowserClock());
	/** Types of sound files that the browser could not decode. */
	private readonly failedTypes = new Set<string>();

	constructor() {
		for (const kind of ["pointerup", "touchend", "keydown"]) document.addEventListener(kind, () => this.resume());
	}

	async load(folder: string, sound: SoundRecord): Promise<SoundSource> {
		const file = this.playableFile(sound.files);
		const { seconds, padding = 0 } = sound;
		const read = () => readFile(`${folder}/${file}`, (answer) => answer.arrayBuffer());
		// If the connection is lost, only music is requested again. A sound effect would come too late.
		const bytes = await (seconds > LONGEST_EFFECT ? retryIfOffline(read) : read());
		const { context, mixer } = this.open();
		let buffer: AudioBuffer;
		try {
			buffer = await context.decodeAudioData(bytes);
		} catch (error) {
			// Safari since version 18.4 says that it can play Ogg files, but may fail to decode them.
			this.failedTypes.add(typeOf(file));
			const files = sound.files.filter((other) => other !== file);
			if (files.length === 0) throw error;
			return this.load(folder, { ...sound, files });
		}
		const silentSource = await this.silence.load(folder, sound);
		return {
			seconds,
			play: (options) => {
				// The browser may stay silent until the player touches the page. Sounds that do not repeat are skipped until
				// then. Otherwise they would all start together at the first touch.
				const isHeard = options.loop || context.state === "running" || navigator.userActivation?.isActive;
				return isHeard ? new BrowserVoice(mixer, { buffer, seconds, padding }, options) : silentSource.play(options);
			},
			release: () => {},
		};
	}

	/** Pauses all sounds until `resume` is called. */
	suspend(): void {
		this.device?.context.suspend();
	}

	resume(): void {
		const context = this.device?.context;
		if (context && context.state !== "running" && !document.hidden) context.resume();
	}

	/** Returns the first file that the browser can play. If there is no such file, returns the first file of the list. */
	private playableFile(files: string[]): string {
		const player = new Audio();
		const isPlayable = (type: string) => !this.failedTypes.has(type) && player.canPlayType(type) !== "";
		return files.find((file) => isPlayable(typeOf(file))) ?? files[0];
	}

	/** Returns the audio device. The first call opens the device, which blocks the page for a moment. */
	private open(): Device {
		if (this.device) return this.device;

		const context = new AudioContext();
		if (document.hidden) context.suspend();
		this.device = { context, mixer: openMixer(context) };
		return this.device;
	}
}

function typeOf(file: string): string {
	return TYPES[file.slice(file.lastIndexOf(".") + 1)] ?? "";
}
