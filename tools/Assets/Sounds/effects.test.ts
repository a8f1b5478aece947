/*
 * Checks the effects as players hear them, after `finish` has set their loudness and fade. The
 * samples are computed once while the file loads and shared by the tests, so no test may change
 * them.
 */
import { expect, test } from "vitest";
import { town } from "../../../art/Sounds/Effects/town";
import { SAMPLE_RATE } from "../../../art/Sounds/Sound";
import { EnumAudioUrl } from "../../../src/Logics/Defines/EnumAudioUrl";
import { effects } from "./effects";
import { finish, loudness } from "./finish";

const MILLISECOND = SAMPLE_RATE / 1000;
const sounds = Object.entries(effects).map(([name, play]) => ({ name, samples: finish(play()) }));
const loudest = (samples: Float32Array) => samples.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0);

test.each(sounds)(
	"$name begins and ends without a click, and is quiet enough for other sounds at the same time",
	({ samples }) => {
		expect(Math.abs(samples[0])).toBeLessThan(0.001);
		expect(loudest(samples.subarray(0, MILLISECOND / 4))).toBeLessThan(0.12);
		// The fade in `finish` reaches zero exactly at the last sample.
		expect(loudest(samples.subarray(-MILLISECOND))).toBeLessThan(0.002);
		// `finish` limits peaks to 0.85, and the small margin allows for rounding to 32-bit
		// floats.
		expect(loudest(samples)).toBeLessThan(0.86);
	},
);

test("the sounds of the town are short, and quieter than the sound of the player's tap", () => {
	const tap = loudness(finish(effects.tap_screen()));
	for (const { name, samples } of sounds.filter(({ name }) => name in town)) {
		expect(samples.length / SAMPLE_RATE, `length of "${name}"`).toBeLessThan(0.6);
		// If the tap measures 0.16, town sounds must lie between 0.064 and 0.144.
		expect(loudness(samples), `loudness of "${name}"`).toBeLessThan(0.9 * tap);
		expect(loudness(samples), `loudness of "${name}"`).toBeGreaterThan(0.4 * tap);
	}
});

test("every sound effect in EnumAudioUrl exists", () => {
	const names = Object.values(EnumAudioUrl).filter((name) => name !== EnumAudioUrl.eBg);
	// Comparing with an empty list makes a failure show the missing names.
	expect(names.filter((name) => !(name in effects))).toEqual([]);
});
