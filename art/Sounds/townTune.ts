/*
 * Puts together a tune of 24 bars for five instruments. Lute, flute and chimes have their notes
 * written out, while guitar and bass are worked out from the chords in SONG when the module loads.
 * The parts stay together because each one fills 24 bars of four beats, so a chord added to SONG
 * needs a new bar in the three written parts too.
 */
import type { Tune } from "./Tune";

const LUTE = 107;
const FLUTE = 73;
const GUITAR = 24;
const BASS = 32;
const CHIMES = 11;

/** One bar of plucked chord notes for each chord of the song. */
const CHORDS: Record<string, string> = {
	C: "C3 G3 C4 E4",
	Am: "A2 E3 A3 C4",
	F: "F2 C3 F3 A3",
	G: "G2 D3 G3 B3",
	Em: "E2 B2 E3 G3",
	Dm: "D3 A3 D4 F4",
};
/**
 * One chord for each bar. Each name must be a key of CHORDS, otherwise `split` fails on undefined
 * while the module loads.
 */
const SONG = "C Am F G C Em F C Am Em F C Dm Am F G C Am F G C Em F C".split(" ");
/**
 * Indexes into the four notes of a chord. C gives C3 G3 C4 E4 C4 E4 C4 G3: eight notes of half a
 * beat, which fill the bar.
 */
const UP_AND_DOWN = [0, 1, 2, 3, 2, 3, 2, 1];

/** An evening stroll through the town: the lute begins, the flute answers, then both walk home together. */
export const townTune: Tune = {
	beatsPerMinute: 84,
	parts: [
		{
			instrument: LUTE,
			volume: 92,
			place: 74,
			echo: 54,
			notes: `
				E5:.5 G5:.5 A5:1 G5:.5 E5:.5 D5:1 | C5:.5 D5:.5 E5:1 A4:1 C5:1 |
				A4:.5 C5:.5 D5:1 E5:.5 G5:.5 E5:1 | D5:1.5 E5:.5 D5:.5 C5:.5 A4:1 |
				E5:.5 G5:.5 A5:1 C6:.5 A5:.5 G5:1 | E5:.5 G5:.5 D5:1 E5:1.5 -:.5 |
				C5:.5 D5:.5 E5:.5 G5:.5 D5:.5 E5:.5 A4:.5 D5:.5 | C5:2 G4:.5 A4:.5 C5:.5 D5:.5 |
				-:2 A4:.5 C5:.5 E5:1 | -:2 G4:.5 B4:.5 D5:1 |
				-:2 C5:.5 A4:.5 F4:1 | -:2 E5:.5 G5:.5 C6:1 |
				-:2 F5:.5 D5:.5 A4:1 | -:2 E5:.5 C5:.5 A4:1 |
				-:2 F4:.5 A4:.5 C5:1 | G5:.5 E5:.5 D5:.5 B4:.5 D5:.5 E5:.5 G5:1 |
				E5:.5 G5:.5 A5:.5 C6:.5 A5:.5 G5:.5 E5:1 | D5:.5 E5:.5 C5:1 A4:.5 C5:.5 E5:1 |
				A4:.5 C5:.5 D5:.5 E5:.5 G5:1 E5:1 | D5:1 G5:.5 E5:.5 D5:.5 B4:.5 D5:1 |
				C6:.5 A5:.5 G5:1 A5:.5 G5:.5 E5:1 | G5:.5 E5:.5 D5:1 B4:.5 D5:.5 E5:1 |
				C5:.5 E5:.5 D5:.5 C5:.5 A4:.5 C5:.5 D5:.5 G4:.5 | C5:3 -:1`,
		},
		{
			instrument: FLUTE,
			volume: 60,
			place: 46,
			echo: 74,
			notes: `
				-:4 | -:4 | C5:3 D5:1 | D5:2 G5:2 | E5:3 G5:1 | B4:3 D5:1 | A4:2 D5:2 | E5:3 -:1 |
				A5:1.5 G5:.5 E5:2 | G5:1 E5:.5 D5:.5 B4:2 | C5:1 D5:1 A5:1.5 G5:.5 | E5:3 -:1 |
				D5:1 E5:.5 G5:.5 A5:2 | C6:1 A5:1 E5:1.5 G5:.5 | A5:1 G5:.5 E5:.5 D5:1 C5:1 | D5:3 -:1 |
				-:2 G5:2 | A5:3 G5:1 | A5:2 C6:2 | B5:2 G5:2 | E5:2 G5:2 | G5:2 B4:2 | A4:2 D5:2 | E5:3 -:1`,
		},
		{
			instrument: GUITAR,
			volume: 54,
			place: 54,
			echo: 44,
			notes: SONG.map((chord) => {
				const notes = CHORDS[chord].split(" ");
				return UP_AND_DOWN.map((index) => `${notes[index]}:.5`).join(" ");
			}).join(" | "),
		},
		{
			instrument: BASS,
			volume: 68,
			place: 64,
			echo: 18,
			notes: SONG.map((chord) => {
				const [root, fifth] = CHORDS[chord].split(" ");
				// 2.5 and 1.5 beats fill the bar. C becomes "C2:2.5 G2:1.5".
				return `${lower(root)}:2.5 ${lower(fifth)}:1.5`;
			}).join(" | "),
		},
		{
			instrument: CHIMES,
			volume: 32,
			place: 84,
			echo: 84,
			notes: `
				-:3 E6:1 | -:3 A5:1 | -:3 C6:1 | -:3 B5:.5 D6:.5 | -:3 E6:1 | -:3 G6:1 | -:4 | -:2 E6:.5 G6:.5 C7:1 |
				-:4 | -:3 B5:1 | -:4 | -:3 G6:1 | -:4 | -:3 E6:1 | -:4 | -:3 D6:1 |
				-:3 E6:1 | -:3 A5:1 | -:3 C6:1 | -:3 D6:1 | -:3 G6:1 | -:3 E6:1 | -:4 | -:2 E6:.5 G6:.5 C7:1`,
		},
	],
};

/**
 * Moves a note one octave down, but not below octave 1: A2 gives A1, and A1 stays A1. The note
 * must be one letter and one digit, because a sharp such as C#3 would make the octave NaN.
 */
function lower(note: string): string {
	return `${note[0]}${Math.max(1, Number(note[1]) - 1)}`;
}
