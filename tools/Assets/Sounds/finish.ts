import { SAMPLE_RATE, type Sound } from "../../../art/Sounds/Sound";

/** Seconds in which an effect fades to nothing at its end. */
const FADE = 0.15;
/** How loud effects are at their loudest moment. */
const LOUDNESS = 0.16;
/** The ear takes so many seconds together. */
const MOMENT = 0.2;
/** Phones hardly play what is lower, so it counts little. */
const LOWEST = 500;
/** Beyond this a sound would leave no room for others. */
const PEAK = 0.85;

/** An effect as it goes into its file: as loud as the others, also on a phone, and with a soft end. */
export function finish({ samples, volume }: Sound): Float32Array {
	const gain = Math.min((volume * LOUDNESS) / loudness(samples), PEAK / peakOf(samples));
	const fade = Math.min(FADE * SAMPLE_RATE, samples.length / 2);
	return samples.map((sample, i) => sample * gain * Math.min(1, (samples.length - 1 - i) / fade));
}

/** The mean strength in the loudest moment, without low tones. */
export function loudness(samples: Float32Array): number {
	const moment = MOMENT * SAMPLE_RATE;
	const keep = 1 / (1 + (2 * Math.PI * LOWEST) / SAMPLE_RATE);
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
