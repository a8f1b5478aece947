import { SAMPLE_RATE, type Sound } from "../../../art/Sounds/Sound";

/** Longest duration of the fade at the end of an effect, in seconds. */
const FADE = 0.15;
/** Intended loudness of an effect with volume 1, as measured by `loudness`. */
const LOUDNESS = 0.16;
/** Length of the moment in which loudness is measured, in seconds. */
const MOMENT = 0.2;
/** Frequency below which tones count less for the loudness, in hertz. Phones hardly play low tones. */
const LOWEST_FREQUENCY = 500;
/** Highest sample value of an effect. Values below 1 leave room for other sounds. */
const PEAK = 0.85;

/** Returns the samples of an effect with the right loudness and a fade at the end. */
export function finish({ samples, volume }: Sound): Float32Array {
	const gain = Math.min((volume * LOUDNESS) / loudness(samples), PEAK / peakOf(samples));
	const fade = Math.min(FADE * SAMPLE_RATE, samples.length / 2);
	return samples.map((sample, i) => sample * gain * Math.min(1, (samples.length - 1 - i) / fade));
}

/** Returns the loudness of the loudest moment. Low tones count less. */
export function loudness(samples: Float32Array): number {
	const moment = MOMENT * SAMPLE_RATE;
	const keep = 1 / (1 + (2 * Math.PI * LOWEST_FREQUENCY) / SAMPLE_RATE);
	const powers = new Float32Array(samples.length);
	let [high, last, sum, most] = [0, 0, 0, 0];
	for (const [i, sample] of samples.entries()) {
		high = keep * (high + sample - last);
		last = sample;
		powers[i] = high * high;
		sum += powers[i] - (powers[i - moment] ?? 0);
		most = Math.max(most, sum);
	}
	return Math.sqrt(most / moment);
}

function peakOf(samples: Float32Array): number {
	return samples.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0);
}
