const STEPS: Record<string, number> = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 };

/** Returns the MIDI number of a note such as "A4". */
export function noteNumber(note: string): number {
	const octave = Number(note.slice(-1));
	const step = STEPS[note[0]];
	if (step === undefined || Number.isNaN(octave))
		throw new Error(`"${note}" is not a note. Write a letter and an octave, for example A4.`);
	return step + (note[1] === "#" ? 1 : 0) + 12 * (octave + 1);
}

/** Returns the frequency of a note such as "A4", in hertz. */
export function pitchOf(note: string): number {
	return 440 * 2 ** ((noteNumber(note) - 69) / 12);
}
