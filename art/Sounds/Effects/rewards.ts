import { BELL, METAL, Sound, STRING, WOOD } from "../Sound";
import { drum } from "./buildings";

/** Sounds for actions of the player, rewards and messages, by name. */
export const rewards: Record<string, () => Sound> = {
	tap_screen: () =>
		new Sound(0.12, 0.5)
			.addStrike(0, 920, WOOD, { fade: 0.016, loud: 0.8 })
			.addStrike(0.004, 1380, WOOD, { fade: 0.012, loud: 0.25 }),

	tap_findhero: () => new Sound(2.2).addStrike(0, "A5", BELL, { fade: 0.5 }).addStrike(0.16, "E6", BELL, { fade: 0.6 }),

	tap_takemoney: () => chimes(0.7, ["A6", "D7", "A6", "E7"], { apart: 0.07, fade: 0.11 }),

	get_money: () => chimes(0.9, ["E6", "G6", "B6", "A6", "D7", "E7"], { apart: 0.05, fade: 0.13 }),

	openbox: () => {
		const sound = chimes(1.5, ["C6", "E6", "G6", "C7", "E7", "G7"], { start: 0.24, apart: 0.065, fade: 0.32 });
		const lid = { seconds: 0.18, loud: 0.35, endPitch: 900, pitchRange: 0.12 };
		return sound.addNoise(0, 300, lid).addStrike(0.16, 190, WOOD, { fade: 0.05, loud: 0.7 });
	},

	levelup: () => {
		const sound = new Sound(1.6);
		const melody: [number, string][] = [
			[0, "C5"],
			[0.11, "E5"],
			[0.22, "G5"],
			[0.33, "C6"],
			[0.33, "E5"],
			[0.33, "G5"],
		];
		for (const [at, note] of melody) sound.addStrike(at, note, STRING, { fade: 0.4, loud: 0.4, attack: 0.006 });
		return sound.addStrike(0.36, "C7", BELL, { fade: 0.5, loud: 0.25 });
	},

	levelup_skill: () => chimes(1.1, ["G5", "B5", "D6", "G6"], { apart: 0.08, fade: 0.3 }),

	mission_completed: () => {
		const sound = chimes(1.4, ["G5", "C6", "E6", "G6"], { apart: 0.09, fade: 0.36 });
		return sound.addStrike(0.3, "C5", STRING, { fade: 0.45, loud: 0.35, attack: 0.006 });
	},

	change: () =>
		new Sound(0.35)
			.addStrike(0.12, "G5", WOOD, { fade: 0.08, loud: 0.4 })
			.addNoise(0, 700, { seconds: 0.22, loud: 0.5, endPitch: 3200 }),

	/** Sound of a coin on a counter, followed by a lock that opens. */
	buy: () =>
		new Sound(0.6, 0.8)
			.addStrike(0, "B6", BELL, { fade: 0.05, loud: 0.35 })
			.addStrike(0.05, "E7", BELL, { fade: 0.06, loud: 0.35 })
			.addStrike(0.16, 640, WOOD, { fade: 0.035, loud: 0.5 })
			.addStrike(0.18, "G6", BELL, { fade: 0.13, loud: 0.25 }),

	/** Sound of three hammer blows on a nail. */
	build: () => {
		const sound = new Sound(0.62, 0.8);
		for (const [at, pitch] of [
			[0, 690],
			[0.17, 740],
			[0.34, 830],
		]) {
			sound
				.addStrike(at, pitch, WOOD, { fade: 0.04, loud: 0.6 })
				.addStrike(at, 2350, METAL, { fade: 0.02, loud: 0.08 });
		}
		return sound;
	},

	/** Sound of a monster that jumps down into the arena. */
	put_in: () => drum(new Sound(0.4, 0.5).addStrike(0.02, 480, WOOD, { fade: 0.06, loud: 0.3, slide: 2 }), 0.08),

	/** Sound of two knocks, for a new message. */
	tip: () =>
		new Sound(0.3, 0.5)
			.addStrike(0, "E5", WOOD, { fade: 0.045, loud: 0.5, attack: 0.004 })
			.addStrike(0.1, "E5", WOOD, { fade: 0.06, loud: 0.5, attack: 0.004 }),
};

/** Returns the sound of small bells, one after another. */
function chimes(seconds: number, notes: string[], { start = 0, apart = 0.1, fade = 0.3 }): Sound {
	const sound = new Sound(seconds);
	for (const [index, note] of notes.entries()) sound.addStrike(start + index * apart, note, BELL, { fade, loud: 0.4 });
	return sound;
}
