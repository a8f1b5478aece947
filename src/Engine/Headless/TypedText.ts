import type { TextInput, TextInputOptions } from "../Platform/TextInput";

/** A player who types what the test has put down, or leaves the text as it is. */
export class TypedText implements TextInput {
	next: string | null = null;

	async edit({ text, longest }: TextInputOptions): Promise<string> {
		const typed = this.next ?? text;
		this.next = null;
		return typed.slice(0, longest);
	}
}
