/** Dark brown for outlines and for text on paper. */
export const INK = 0x5b3018;
export const WHITE = 0xffffff;

/** Colours of the buttons, each with the outline colour of the text on the button. */
export const BUTTON_OUTLINES = {
	green: 0x25623e,
	gold: 0x972100,
	blue: 0x0f0c8c,
	purple: 0x77198a,
	wood: 0x6a261c,
};

/** Outline colour of the text on a grey button. */
export const GREY_OUTLINE = 0x5a5148;

export type ButtonColour = keyof typeof BUTTON_OUTLINES;
