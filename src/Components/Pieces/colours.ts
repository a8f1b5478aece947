/** The dark brown of every outline, and of words on paper. */
export const INK = 0x5b3018;
export const WHITE = 0xffffff;

/** The buttons' colours, each with the dark edge of the words on it. */
export const BUTTON_EDGES = {
	green: 0x25623e,
	gold: 0x972100,
	blue: 0x0f0c8c,
	purple: 0x77198a,
	red: 0x8d1a08,
	orange: 0x931603,
	wood: 0x6a261c,
};

/** Round the words of a grey button. */
export const GREY_EDGE = 0x5a5148;

export type ButtonColour = keyof typeof BUTTON_EDGES;
