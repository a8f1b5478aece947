import type { Box } from "../Scene/Geometry";

export enum InputMode {
	any,
	phoneNumber,
}

export interface TextInputOptions {
	text: string;
	mode: InputMode;
	/** Where the field stands in the world. */
	box: Box;
	longest: number;
}

/** The device's keyboard. */
export interface TextInput {
	/** Gives the text when the player has finished, also when he left it as it was. */
	edit(options: TextInputOptions): Promise<string>;
}
