/** A tune as text. Every part has the same bars of four beats. */
export interface Tune {
	beatsPerMinute: number;
	parts: Part[];
}

export interface Part {
	/** The number of a General MIDI instrument, counted from 0. */
	instrument: number;
	/** 0 to 127, like the next two. */
	volume: number;
	/** 64 is the middle, less lies to the left. */
	place: number;
	/** How much of the room is heard. */
	echo: number;
	/** "E5:.5 -:1 C4+E4:2 | ...": notes with their beats, "-" is silence, "+" joins notes, "|" ends a bar. */
	notes: string;
}

export interface Note {
	/** In beats from the tune's start. */
	at: number;
	beats: number;
	/** One or several at once. */
	names: string[];
}

const BEATS_IN_BAR = 4;

/** Reads a part's notes and counts every bar. */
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
