/** How far the sum of all sounds may go before it is held back, as a part of what a speaker can play. */
const FREE = 0.85;
/** The largest sum that is still told apart from a larger one. */
const MOST = 8;
const STEPS = 4097;
/** The compressor makes everything so much louder, by its own rule for these settings. */
const MAKEUP = 1.14;

/** Where all sounds meet on their way to the speaker. However many there are, their sum never crackles. */
export function openMixer(context: BaseAudioContext): AudioNode {
	const compressor = new DynamicsCompressorNode(context, {
		threshold: -2,
		knee: 0,
		ratio: 20,
		attack: 0.002,
		release: 0.2,
	});
	// What is over before the compressor has noticed is bent softly.
	const ceiling = new WaveShaperNode(context, { curve: Float32Array.from({ length: STEPS }, bend) });
	const scale = new GainNode(context, { gain: 1 / MOST / MAKEUP });
	compressor.connect(scale).connect(ceiling).connect(context.destination);
	return compressor;
}

/** The sum as it is while it is small, and ever closer to 1 when it is large. */
function bend(_: unknown, step: number): number {
	const sum = ((2 * step) / (STEPS - 1) - 1) * MOST;
	const over = Math.abs(sum) - FREE;
	return over <= 0 ? sum : Math.sign(sum) * (FREE + (1 - FREE) * Math.tanh(over / (1 - FREE)));
}
