import type { TextInput, TextInputOptions } from "../Platform/TextInput";

/**
 * Simulates a player who types a text. `next` is the text that the player types next. If `next` is null, the player
 * leaves the text unchanged.
 */
export class TypedText implements TextInput {
	next: string | null = null;

	async edit({ text, maxLength }: TextInputOptions): Promise<string> {
		const typed = this.next ?? text;
		this.next = null;
		return typed.slice(0, maxLength);
	}
}
