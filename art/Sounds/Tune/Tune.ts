/** A tune written as text. All parts have the same number of bars, and each bar has four beats. */
export interface Tune {
	beatsPerMinute: number;
	parts: Part[];
}

export interface Part {
	/** Number of a General MIDI instrument, counted from 0. */
	instrument: number;
	/** Volume, 0 to 127. */
	volume: number;
	/** Position between left (0) and right (127). 64 is the middle. */
	balance: number;
	/** Strength of the echo, 0 to 127. */
	echo: number;
	/**
	 * Notes with their length in beats, for example "E5:.5 -:1 C4+E4:2 | ...". "-" is silence, "+" joins notes that sound
	 * together, and "|" separates bars.
	 */
	notes: string;
}

export interface Note {
	/** Start of the note, in beats from the start of the tune. */
	at: number;
	beats: number;
	/** Names of the notes that sound together. */
	names: string[];
}

const BEATS_IN_BAR = 4;

/** Returns the notes of a part, without the silences. Throws an error if a bar doesn't have exactly four beats. */
export function readNotes(text: string): Note[] {
	return text.split("|").flatMap((bar, index) => {
		let at = index * BEATS_IN_BAR;
		const notes = bar
			.trim()
			.split(/\s+/)
			.map((word) => {
				const [names, beats] = word.split(":");
				const note = { at, beats: Number(beats), names: names.split("+") };
				at += note.beats;
				return note;
			});
		if (at !== (index + 1) * BEATS_IN_BAR) throw new Error(`Bar ${index + 1} does not have four beats: ${bar.trim()}`);
		return notes.filter(({ names }) => names[0] !== "-");
	});
}
