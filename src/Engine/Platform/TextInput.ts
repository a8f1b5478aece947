import type { Box } from "../Scene/Geometry";

export enum InputMode {
	any,
	phoneNumber,
}

export interface TextInputOptions {
	text: string;
	mode: InputMode;
	/** Position and size of the text field, in world coordinates. */
	box: Box;
	/** Largest number of characters that the player can type. */
	maxLength: number;
}

/** Lets the player type a text with the device's keyboard. */
export interface TextInput {
	/** Opens the keyboard. Resolves with the text when the player has finished, even if the text is unchanged. */
	edit(options: TextInputOptions): Promise<string>;
}
