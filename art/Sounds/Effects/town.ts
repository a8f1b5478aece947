import { BELL, PURE, Sound, WOOD } from "../Sound";

/** What happens by itself. It comes often, so it stays behind what the player does. */
export const town: Record<string, () => Sound> = {
	// No two strikes in the arena sound alike.
	strike_1: () => strike(640),
	strike_2: () => strike(560),
	strike_3: () => strike(730),

	/** A beaten monster goes up in smoke. */
	beaten: () =>
		new Sound(0.36, 0.34)
			.rush(0, 1100, { seconds: 0.3, loud: 0.45, to: 420, breadth: 0.7 })
			.strike(0.02, 620, PURE, { fade: 0.06, loud: 0.3, attack: 0.01, slide: 2 }),

	/** A customer's coin. */
	sale: () =>
		new Sound(0.26, 0.28)
			.strike(0, "A6", BELL, { fade: 0.045, loud: 0.3 })
			.strike(0.045, "D7", BELL, { fade: 0.05, loud: 0.3 }),

	/** Somebody comes through the gate. */
	arrival: () =>
		new Sound(0.32, 0.26)
			.strike(0, 470, WOOD, { fade: 0.025, loud: 0.5, attack: 0.004 })
			.strike(0.15, 540, WOOD, { fade: 0.025, loud: 0.5, attack: 0.004 }),

	/** Goods stand on the counter, or a monster in its cage. */
	ready: () => new Sound(0.42, 0.4).strike(0, "G6", BELL, { fade: 0.12, attack: 0.004 }),

	/** The story turns a leaf. */
	page: () => new Sound(0.24, 0.45).rush(0, 800, { seconds: 0.22, loud: 0.5, to: 1900, breadth: 0.35 }),

	/** Somebody begins to speak. */
	talk: () => {
		const sound = new Sound(0.36, 0.4);
		for (const [at, note] of [
			[0, "E5"],
			[0.07, "G5"],
			[0.14, "D5"],
		] as const) {
			sound.strike(at, note, WOOD, { fade: 0.04, loud: 0.4, attack: 0.008 });
		}
		return sound;
	},
};

/** Wood on leather. */
function strike(pitch: number): Sound {
	return new Sound(0.16, 0.32)
		.strike(0, pitch, WOOD, { fade: 0.028, loud: 0.6, attack: 0.003 })
		.rush(0, 1500, { seconds: 0.05, loud: 0.25, to: 800 });
}
