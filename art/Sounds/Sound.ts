import { random } from "../Kit";
import { pitchOf } from "./Tune/notes";

export const SAMPLE_RATE = 44100;

/**
 * Tones that a material makes when it is struck. The values are relative to the pitch, volume and duration of the
 * strike.
 */
export type Material = [pitch: number, loudness: number, length: number][];

export const PURE: Material = [[1, 1, 1]];
export const BELL: Material = [
	[1, 1, 1],
	[2.76, 0.45, 0.5],
	[5.4, 0.25, 0.28],
	[8.9, 0.1, 0.15],
];
export const STRING: Material = [
	[1, 1, 1],
	[2, 0.5, 0.6],
	[3, 0.25, 0.4],
	[4, 0.12, 0.3],
];
export const WOOD: Material = [
	[1, 1, 1],
	[2.57, 0.4, 0.4],
	[4.9, 0.15, 0.25],
];
export const METAL: Material = [
	[1, 1, 1],
	[1.58, 0.7, 0.8],
	[2.24, 0.55, 0.7],
	[3.9, 0.5, 0.45],
	[5.7, 0.35, 0.3],
];
export const GLASS: Material = [
	[1, 1, 1],
	[1.83, 0.6, 0.6],
	[3.1, 0.3, 0.4],
];

interface Strike {
	/** Time in seconds in which the volume falls to about a third. */
	fade: number;
	loud?: number;
	/** Time until the sound is loudest, in seconds. */
	attack?: number;
	/** Change of the pitch per second, relative to the pitch at the start. Negative values lower the pitch. */
	slide?: number;
}

interface Noise {
	seconds: number;
	loud: number;
	/** Pitch at the end of the noise, in hertz. Default: the pitch at its start. */
	endPitch?: number;
	/** Range of pitches in the noise. Low values sound like a whistle, high values like wind. */
	pitchRange?: number;
}

/** A short sound that is made of strikes and noise. Times are in seconds. */
export class Sound {
	readonly samples: Float32Array;
	private readonly randomNumber = random(7);

	constructor(
		seconds: number,
		/** Volume relative to the other effects. */
		readonly volume = 1,
	) {
		this.samples = new Float32Array(Math.round(seconds * SAMPLE_RATE));
	}

	/** Adds the sound of a thing that is struck. `note` is a name such as "A5" or a pitch in hertz. */
	addStrike(
		at: number,
		note: string | number,
		material: Material,
		{ fade, loud = 0.5, attack = 0.002, slide = 0 }: Strike,
	): this {
		const pitch = typeof note === "string" ? pitchOf(note) : note;
		const start = Math.round(at * SAMPLE_RATE);
		for (const [times, loudness, length] of material) {
			let phase = 0;
			for (let i = start; i < this.samples.length; i++) {
				const time = (i - start) / SAMPLE_RATE;
				phase += (2 * Math.PI * pitch * times * (1 + slide * time)) / SAMPLE_RATE;
				const strength = Math.min(1, time / attack) * Math.exp(-time / (fade * length));
				this.samples[i] += loud * loudness * strength * Math.sin(phase);
			}
		}
		return this;
	}

	/** Adds noise, for example wind. `startPitch` is in hertz. */
	addNoise(at: number, startPitch: number, { seconds, loud, endPitch = startPitch, pitchRange = 0.25 }: Noise): this {
		const start = Math.round(at * SAMPLE_RATE);
		const count = Math.min(Math.round(seconds * SAMPLE_RATE), this.samples.length - start);
		let [low, band] = [0, 0];
		for (let i = 0; i < count; i++) {
			const share = i / count;
			const step = 2 * Math.sin((Math.PI * (startPitch + (endPitch - startPitch) * share)) / SAMPLE_RATE);
			low += step * band;
			band += step * (this.randomNumber() * 2 - 1 - low - pitchRange * band);
			this.samples[start + i] += loud * band * Math.sin(Math.PI * share) ** 1.5;
		}
		return this;
	}
}
