import type { SoundRecord } from "../../Assets/Manifest";
import { SilentAudio } from "../../Headless/SilentAudio";
import type { AudioOutput, SoundSource } from "../../Platform/AudioOutput";
import { BrowserClock } from "../BrowserClock";
import { persistently, readFile } from "../readFile";
import { BrowserVoice } from "./BrowserVoice";
import { openMixer } from "./openMixer";

const TYPES: Record<string, string> = {
	ogg: 'audio/ogg; codecs="vorbis"',
	mp3: "audio/mpeg",
};

/** Seconds. What is longer is music. */
const LONGEST_EFFECT = 10;

interface Device {
	context: AudioContext;
	mixer: AudioNode;
}

/** Sounds through the browser's mixer, which stays silent until the player has touched the page once. */
export class BrowserAudio implements AudioOutput {
	private device: Device | null = null;
	private readonly silence = new SilentAudio(new BrowserClock());

	constructor() {
		for (const kind of ["pointerup", "touchend", "keydown"]) document.addEventListener(kind, () => this.resume());
	}

	async load(folder: string, sound: SoundRecord): Promise<SoundSource> {
		const file = `${folder}/${playable(sound.files)}`;
		const { seconds, padding = 0 } = sound;
		const read = () => readFile(file, (answer) => answer.arrayBuffer());
		const bytes = await (seconds > LONGEST_EFFECT ? persistently(read) : read()); // an effect would come too late
		const { context, mixer } = this.open();
		const buffer = await context.decodeAudioData(bytes);
		const unheard = await this.silence.load(folder, sound);
		return {
			seconds,
			play: (options) => {
				// Loops wait for the first touch, and the sound that answers it for the device to wake up.
				// Other short sounds would all burst out at once.
				const isHeard = options.loop || context.state === "running" || navigator.userActivation?.isActive;
				return isHeard ? new BrowserVoice(mixer, { buffer, seconds, padding }, options) : unheard.play(options);
			},
			release: () => {},
		};
	}

	/** The player has turned to another application. */
	suspend(): void {
		this.device?.context.suspend();
	}

	resume(): void {
		const context = this.device?.context;
		if (context && context.state !== "running" && !document.hidden) context.resume();
	}

	/** Not before a sound needs it: the page stands still until the device has answered. */
	private open(): Device {
		if (this.device) return this.device;

		const context = new AudioContext();
		if (document.hidden) context.suspend();
		this.device = { context, mixer: openMixer(context) };
		return this.device;
	}
}

/** The first that the browser says it can play. */
function playable(files: string[]): string {
	const player = new Audio();
	const typeOf = (file: string) => TYPES[file.slice(file.lastIndexOf(".") + 1)] ?? "";
	return files.find((file) => player.canPlayType(typeOf(file)) !== "") ?? files[0];
}
