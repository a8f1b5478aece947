import { BELL, GLASS, type Material, METAL, PURE, Sound, STRING, WOOD } from "../Sound";

const HOOF: Material = [
	[1, 0.7, 1],
	[2.57, 1, 0.8],
	[4.1, 0.4, 0.5],
];

/** Sounds of buildings, by name. */
export const buildings: Record<string, () => Sound> = {
	/** Sound of two cups that touch. */
	tap_pub: () =>
		new Sound(0.8).addStrike(0, 2350, GLASS, { fade: 0.16 }).addStrike(0.05, 2790, GLASS, { fade: 0.2, loud: 0.45 }),

	/** Sound of a bubbling pot, followed by a bell. */
	tap_alchemy: () =>
		bubbles(new Sound(0.9), [
			[0, 420],
			[0.11, 560],
			[0.2, 480],
			[0.31, 700],
		]).addStrike(0.36, "E6", BELL, { fade: 0.22, loud: 0.25 }),

	/** Sound of two hammer blows on an anvil. */
	tap_smithy: () => {
		const sound = new Sound(0.9);
		for (const [at, pitch] of [
			[0, 820],
			[0.32, 880],
		]) {
			sound
				.addNoise(at, 3500, { seconds: 0.03, loud: 0.7, endPitch: 1500 })
				.addStrike(at, pitch, METAL, { fade: 0.17, loud: 0.55 });
		}
		return sound;
	},

	/** Sound of the bell over a shop's door. */
	tap_general: () =>
		new Sound(1.1).addStrike(0, "E6", BELL, { fade: 0.28 }).addStrike(0.17, "C6", BELL, { fade: 0.36 }),

	/** Sound of hooves on stone. */
	tap_stable: () => {
		const sound = new Sound(0.7);
		for (const [at, pitch] of [
			[0, 430],
			[0.13, 350],
			[0.34, 430],
			[0.47, 350],
		]) {
			sound.addStrike(at, pitch, HOOF, { fade: 0.06, loud: 0.6 }).addNoise(at, 1300, { seconds: 0.03, loud: 0.3 });
		}
		return sound;
	},

	/** Sound of a pestle in a mortar, followed by a note of a string. */
	tap_clinic: () => {
		const sound = new Sound(1)
			.addStrike(0, 1180, GLASS, { fade: 0.06, loud: 0.4 })
			.addStrike(0.15, 1240, GLASS, { fade: 0.06, loud: 0.45 });
		return sound.addStrike(0.32, "G5", STRING, { fade: 0.3, loud: 0.4, attack: 0.006 });
	},

	/** Sound of a sword that hits a shield. */
	tap_armour: () =>
		new Sound(0.9)
			.addNoise(0, 5200, { seconds: 0.12, loud: 0.3, endPitch: 3000 })
			.addStrike(0.06, 540, METAL, { fade: 0.24, loud: 0.6 }),

	/** Sound of a finger that taps an old vase. */
	tap_antique: () =>
		new Sound(1.2).addStrike(
			0,
			1568,
			[
				[1, 1, 1],
				[2.32, 0.4, 0.6],
				[4.25, 0.2, 0.3],
			],
			{ fade: 0.38 },
		),

	/** Sound of a distant gong. */
	tap_statue: () =>
		new Sound(2).addStrike(
			0,
			196,
			[
				[1, 0.7, 1],
				[1.5, 0.45, 0.8],
				[2.1, 0.4, 0.6],
				[3.6, 0.75, 0.6],
				[5.2, 0.6, 0.45],
				[7.1, 0.3, 0.3],
			],
			{ fade: 0.55, attack: 0.012 },
		),

	/** Sound of a drum, followed by a coin. */
	tap_market: () =>
		drum(drum(new Sound(0.9), 0), 0.16)
			.addStrike(0.3, "A6", BELL, { fade: 0.13, loud: 0.35 })
			.addStrike(0.36, "D7", BELL, { fade: 0.14, loud: 0.3 }),

	/** Sound of the bells on a horse's harness. */
	tap_post: () => {
		const sound = new Sound(0.8);
		for (let i = 0; i < 6; i++)
			sound.addStrike(i * 0.075, 2700 + (i % 3) * 310, BELL, { fade: 0.09, loud: i % 2 ? 0.25 : 0.42 });
		return sound;
	},

	/** Sound of water that drips in a dark cave, with an echo. */
	tap_cave: () =>
		bubbles(new Sound(1.4), [
			[0, 820],
			[0.16, 820],
			[0.34, 640],
			[0.5, 640],
		]).addStrike(0, 74, PURE, { fade: 0.4, loud: 0.25, attack: 0.08 }),

	/** Sound of a rattle, followed by two notes of a string. */
	tap_trader: () => {
		const sound = new Sound(0.9);
		for (const at of [0, 0.07, 0.14]) sound.addNoise(at, 3000, { seconds: 0.05, loud: 0.35 });
		return sound
			.addStrike(0.22, "A5", STRING, { fade: 0.16, loud: 0.4 })
			.addStrike(0.34, "E6", STRING, { fade: 0.24, loud: 0.4 });
	},
};

function bubbles(sound: Sound, drops: [at: number, pitch: number][]): Sound {
	for (const [index, [at, pitch]] of drops.entries()) {
		sound.addStrike(at, pitch, PURE, { fade: 0.04, loud: index % 2 ? 0.3 : 0.55, attack: 0.004, slide: 9 });
	}
	return sound;
}

export function drum(sound: Sound, at: number): Sound {
	return sound
		.addStrike(at, 170, PURE, { fade: 0.07, loud: 0.55, slide: -2.5 })
		.addStrike(at, 640, WOOD, { fade: 0.07, loud: 0.45 }) // Needed on phones, which hardly play the 170 Hz tone.
		.addNoise(at, 900, { seconds: 0.03, loud: 0.4 });
}
