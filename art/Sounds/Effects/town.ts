import { BELL, PURE, Sound, WOOD } from "../Sound";

/** Quiet sounds for frequent events in the town, for the opening cartoon and for dialogs, by name. */
export const town: Record<string, () => Sound> = {
	// Three different pitches, so that the fights in the arena don't sound monotonous.
	strike_1: () => strike(640),
	strike_2: () => strike(560),
	strike_3: () => strike(730),

	/** Sound of a beaten monster that turns into smoke. */
	beaten: () =>
		new Sound(0.36, 0.34)
			.addNoise(0, 1100, { seconds: 0.3, loud: 0.45, endPitch: 420, pitchRange: 0.7 })
			.addStrike(0.02, 620, PURE, { fade: 0.06, loud: 0.3, attack: 0.01, slide: 2 }),

	/** Sound of a coin, for a sale. */
	sale: () =>
		new Sound(0.26, 0.28)
			.addStrike(0, "A6", BELL, { fade: 0.045, loud: 0.3 })
			.addStrike(0.045, "D7", BELL, { fade: 0.05, loud: 0.3 }),

	/** Sound of a new hero's footsteps. */
	arrival: () =>
		new Sound(0.32, 0.26)
			.addStrike(0, 470, WOOD, { fade: 0.025, loud: 0.5, attack: 0.004 })
			.addStrike(0.15, 540, WOOD, { fade: 0.025, loud: 0.5, attack: 0.004 }),

	/** Sound of a small bell, for finished goods or a caught monster. */
	ready: () => new Sound(0.42, 0.4).addStrike(0, "G6", BELL, { fade: 0.12, attack: 0.004 }),

	/** Sound of a page that is turned, for each new panel of the opening cartoon. */
	page: () => new Sound(0.24, 0.45).addNoise(0, 800, { seconds: 0.22, loud: 0.5, endPitch: 1900, pitchRange: 0.35 }),

	/** Sound for each dialog of the guide. */
	talk: () => {
		const sound = new Sound(0.36, 0.4);
		for (const [at, note] of [
			[0, "E5"],
			[0.07, "G5"],
			[0.14, "D5"],
		] as const) {
			sound.addStrike(at, note, WOOD, { fade: 0.04, loud: 0.4, attack: 0.008 });
		}
		return sound;
	},
};

/** Returns the sound of a blow in a fight. */
function strike(pitch: number): Sound {
	return new Sound(0.16, 0.32)
		.addStrike(0, pitch, WOOD, { fade: 0.028, loud: 0.6, attack: 0.003 })
		.addNoise(0, 1500, { seconds: 0.05, loud: 0.25, endPitch: 800 });
}
