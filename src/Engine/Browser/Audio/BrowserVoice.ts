import type { Voice, VoiceOptions } from "../../Platform/AudioOutput";

export interface Recording {
	buffer: AudioBuffer;
	/** Length of the sound in seconds, without the padding at both ends. */
	seconds: number;
	padding: number;
}

/** Single playback of a sound. */
export class BrowserVoice implements Voice {
	private readonly gain: GainNode;
	private source: AudioBufferSourceNode | null = null;
	private isOn = false;
	/** Start time of the sound on the clock of the audio context, in seconds. Moved forward after each pause. */
	private beganAt = 0;
	private playedBefore = 0;

	private readonly context: BaseAudioContext;

	constructor(
		output: AudioNode,
		private readonly recording: Recording,
		private readonly options: VoiceOptions,
	) {
		this.context = output.context;
		this.gain = this.context.createGain();
		this.gain.connect(output);
		this.volume = options.volume;
		this.resume();
	}

	get volume(): number {
		return this.gain.gain.value;
	}

	set volume(value: number) {
		this.gain.gain.value = value;
	}

	get time(): number {
		if (!this.source) return this.playedBefore;

		const played = this.context.currentTime - this.beganAt;
		const { seconds } = this.recording;
		return this.options.loop ? played % seconds : Math.min(played, seconds);
	}

	pause(): void {
		this.playedBefore = this.time;
		this.silence();
	}

	/**
	 * Starts or continues the sound as soon as the audio context is running. An earlier start would make the browser log
	 * a warning.
	 */
	resume(): void {
		this.isOn = true;
		if (this.context.state === "running") this.begin();
		else this.context.addEventListener("statechange", () => this.isOn && this.resume(), { once: true });
	}

	stop(): void {
		this.silence();
		this.playedBefore = 0;
	}

	private begin(): void {
		if (this.source) return;

		const { context, recording, options, playedBefore } = this;
		const { buffer, seconds, padding } = recording;
		const source = context.createBufferSource();
		source.buffer = buffer;
		source.connect(this.gain);
		source.loop = options.loop;
		source.loopStart = padding;
		source.loopEnd = padding + seconds;
		source.onended = () => this.end();
		if (options.loop) source.start(0, padding + playedBefore);
		else source.start(0, padding + playedBefore, seconds - playedBefore);
		this.source = source;
		this.beganAt = context.currentTime - playedBefore;
	}

	private silence(): void {
		this.isOn = false;
		if (!this.source) return;
		this.source.onended = null;
		this.source.stop();
		this.source = null;
	}

	private end(): void {
		this.stop();
		this.options.ended?.();
	}
}
