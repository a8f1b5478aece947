/** Largest sum of all sounds that stays unchanged. 1 is the loudest signal that a speaker can play. */
const UNCHANGED_SUM = 0.85;
/**
 * Highest signal that the limiting curve covers. Higher signals are treated like this one. 1 is the loudest signal that
 * a speaker can play.
 */
const LARGEST_SUM = 8;
const STEPS = 4097;
/** Factor by which the compressor makes all sounds louder. Depends on the compressor's settings. */
const MAKEUP = 1.14;

/**
 * Creates the mixer through which all sounds go to the speaker. The mixer limits the volume, because many sounds at the
 * same time would crackle.
 */
export function openMixer(context: BaseAudioContext): AudioNode {
	const compressor = new DynamicsCompressorNode(context, {
		threshold: -2,
		knee: 0,
		ratio: 20,
		attack: 0.002,
		release: 0.2,
	});
	// The compressor reacts too late to very short peaks. This curve limits them.
	const ceiling = new WaveShaperNode(context, { curve: Float32Array.from({ length: STEPS }, limitedSum) });
	const scale = new GainNode(context, { gain: 1 / LARGEST_SUM / MAKEUP });
	compressor.connect(scale).connect(ceiling).connect(context.destination);
	return compressor;
}

/**
 * Returns the value of the limiting curve at this step. Small sums stay unchanged, large sums come close to 1 or -1.
 */
function limitedSum(_: unknown, step: number): number {
	const sum = ((2 * step) / (STEPS - 1) - 1) * LARGEST_SUM;
	const over = Math.abs(sum) - UNCHANGED_SUM;
	return over <= 0
		? sum
		: Math.sign(sum) * (UNCHANGED_SUM + (1 - UNCHANGED_SUM) * Math.tanh(over / (1 - UNCHANGED_SUM)));
}
