import { openMixer } from "@/Engine/Browser/Audio/openMixer";

declare global {
	interface Window {
		/**
		 * Plays equal tones that begin at the same time, and returns the peak of the mixed signal. 1 is the loudest signal
		 * that a speaker can play.
		 */
		loudest(tones: number): Promise<number>;
	}
}

const SAMPLE_RATE = 44100;

window.loudest = async (tones) => {
	const context = new OfflineAudioContext(1, SAMPLE_RATE / 2, SAMPLE_RATE);
	const mixer = openMixer(context);
	for (let i = 0; i < tones; i++) {
		const tone = new OscillatorNode(context, { frequency: 880 });
		tone.connect(new GainNode(context, { gain: 0.75 })).connect(mixer);
		tone.start();
	}
	const heard = (await context.startRendering()).getChannelData(0);
	return heard.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0);
};
