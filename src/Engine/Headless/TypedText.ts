import type { TextInput, TextInputOptions } from "../Platform/TextInput";

/** Simulates a player who types the text `next`. If `next` is null, the text stays unchanged. */
export class TypedText implements TextInput {
	next: string | null = null;

	async edit({ text, maxLength }: TextInputOptions): Promise<string> {
		const typed = this.next ?? text;
		this.next = null;
		return typed.slice(0, maxLength);
	}
}
