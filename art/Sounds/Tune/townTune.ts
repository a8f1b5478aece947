import type { Tune } from "./Tune";

const LUTE = 107;
const FLUTE = 73;
const GUITAR = 24;
const BASS = 32;
const CHIMES = 11;
const SILENCE = "-:4";

/** Notes of each chord, for the guitar and the bass. */
const CHORDS: Record<string, string> = {
	C: "C4 G4 C5 E5",
	Am: "A3 E4 A4 C5",
	F: "F3 C4 F4 A4",
	G: "G3 D4 G4 B4",
	Em: "E3 B3 E4 G4",
	Dm: "D4 A4 D5 F5",
};
/**
 * Chords of the tune, one for each bar. The last character of each chord is the number of notes that the guitar plays.
 * "-" means that the guitar and the bass are silent.
 */
const SONG = `
	C4 Am4 F4 G4 C4 Em4 F4 C4  Am- Em- F8 C8 Dm8 Am8 F8 G-  C8 Am8 F8 G8 C8 Em8 F8 C4
	Am- F- C4 G4 Am4 Em4 F4 G-  F8 G8 Em8 Am4 Dm8 F8 C8 G-  C8 Am8 F8 G8 C8 Em8 F4 C4`
	.trim()
	.split(/\s+/)
	.map((bar) => ({ notes: CHORDS[bar.slice(0, -1)].split(" "), pattern: bar.slice(-1) }));
/**
 * Order in which the guitar plays the notes of a chord, by the number of notes in a bar. 0 is the first note of the
 * chord. "-" stands for a silent bar.
 */
const GUITAR_PATTERNS: Record<string, number[]> = { "-": [], 4: [0, 2, 3, 1], 8: [0, 1, 2, 3, 2, 3, 2, 1] };

/** Background music of the town. */
export const townTune: Tune = {
	beatsPerMinute: 84,
	parts: [
		{
			instrument: LUTE,
			volume: 80,
			balance: 74,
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
				C5:.5 E5:.5 D5:.5 C5:.5 A4:.5 C5:.5 D5:.5 G4:.5 | C5:3 -:1 |

				-:4 | -:2 F4:.5 A4:.5 C5:1 | -:4 | -:1 G4:.5 B4:.5 D5:.5 G5:.5 D5:1 |
				-:4 | -:4 | -:4 | -:2 B4:.5 D5:.5 G5:1 |
				-:2 F5:.5 C5:.5 A4:1 | -:2 D5:.5 B4:.5 G4:1 | -:4 | -:1 C5:.5 E5:.5 A5:.5 E5:.5 C5:1 |
				-:4 | -:4 | -:2 E5:.5 G5:.5 C6:1 | -:1 D5:.5 G5:.5 B5:.5 G5:.5 D5:1 |
				-:1 C5:1 E5:1 C5:1 | -:1 A4:1 C5:1 E5:1 | -:1 F4:1 A4:1 C5:1 | -:1 G4:.5 B4:.5 D5:.5 G5:.5 B5:1 |
				-:1 E5:1 G5:1 E5:1 | -:1 B4:1 G4:1 B4:1 | -:1 A4:1 C5:1 A4:1 | -:1 E5:.5 G5:.5 C6:2`,
		},
		{
			instrument: FLUTE,
			volume: 60,
			balance: 46,
			echo: 74,
			notes: `
				-:4 | -:4 | C5:3 D5:1 | D5:2 G5:2 | E5:3 G5:1 | B4:3 D5:1 | A4:2 D5:2 | E5:3 -:1 |
				A5:1.5 G5:.5 E5:2 | G5:1 E5:.5 D5:.5 B4:2 | C5:1 D5:1 A5:1.5 G5:.5 | E5:3 -:1 |
				D5:1 E5:.5 G5:.5 A5:2 | C6:1 A5:1 E5:1.5 G5:.5 | A5:1 G5:.5 E5:.5 D5:1 C5:1 | D5:3 -:1 |
				-:2 G5:2 | A5:3 G5:1 | A5:2 C6:2 | B5:2 G5:2 | E5:2 G5:2 | G5:2 B4:2 | A4:2 D5:2 | E5:3 -:1 |

				E5:1.5 D5:.5 C5:1 A4:1 | C5:1.5 D5:.5 A4:2 | G4:1 C5:1 E5:1.5 D5:.5 | D5:3 -:1 |
				A5:1.5 G5:.5 E5:1 C5:1 | G5:1.5 E5:.5 D5:1 B4:1 | A4:1 C5:1 D5:1 C5:1 | D5:2.5 -:1.5 |
				A5:2 C6:1 A5:1 | G5:2 B5:1 D6:1 | E6:1.5 D6:.5 B5:1 G5:1 | A5:3 -:1 |
				F5:1 A5:1 G5:.5 F5:.5 D5:1 | C5:1.5 D5:.5 F5:1 A5:1 | G5:2 E5:1 C5:1 | D5:3 -:1 |
				E5:.5 G5:.5 A5:1 G5:1 E5:1 | C5:.5 D5:.5 E5:1 A4:2 | A4:.5 C5:.5 D5:1 E5:.5 G5:.5 E5:1 | D5:3 -:1 |
				E5:.5 G5:.5 A5:1 C6:1 G5:1 | G5:1 E5:.5 D5:.5 E5:2 | C5:1 D5:.5 C5:.5 A4:1 D5:1 | C5:3 -:1`,
		},
		{
			instrument: GUITAR,
			volume: 80,
			balance: 54,
			echo: 44,
			notes: SONG.map(({ notes, pattern }) => {
				const steps = GUITAR_PATTERNS[pattern].map((step) => `${notes[step]}:${4 / GUITAR_PATTERNS[pattern].length}`);
				return steps.join(" ") || SILENCE;
			}).join(" | "),
		},
		{
			instrument: BASS,
			volume: 68,
			balance: 64,
			echo: 18,
			notes: SONG.map(({ notes: [root, fifth], pattern }) =>
				pattern === "-" ? SILENCE : `${bassNote(root)}:2.5 ${bassNote(fifth)}:1.5`,
			).join(" | "),
		},
		{
			instrument: CHIMES,
			volume: 74,
			balance: 84,
			echo: 84,
			notes: `
				-:3 E6:1 | -:3 A5:1 | -:3 C6:1 | -:3 B5:.5 D6:.5 | -:3 E6:1 | -:3 G6:1 | -:4 | -:2 E6:.5 G6:.5 C7:1 |
				-:4 | -:3 B5:1 | -:4 | -:3 G6:1 | -:4 | -:3 E6:1 | -:4 | -:3 D6:1 |
				-:3 E6:1 | -:3 A5:1 | -:3 C6:1 | -:3 D6:1 | -:3 G6:1 | -:3 E6:1 | -:4 | -:2 E6:.5 G6:.5 C7:1 |

				-:4 | -:4 | -:4 | -:3 D6:.5 G6:.5 | -:4 | -:3 B5:1 | -:4 | -:2 D6:.5 G6:.5 B6:1 |
				-:4 | -:4 | -:4 | -:3 E6:1 | -:4 | -:3 C6:1 | -:4 | -:3 D6:1 |
				-:3 E6:1 | -:3 A5:1 | -:3 C6:1 | -:3 D6:1 | -:3 G6:1 | -:3 E6:1 | -:4 | -:2 E6:.5 G6:.5 C7:1`,
		},
	],
};

/** Returns the note two octaves lower, but never below the first octave. */
function bassNote(note: string): string {
	return `${note[0]}${Math.max(1, Number(note[1]) - 2)}`;
}
