import { InputMode, type TextInput, type TextInputOptions } from "../Platform/TextInput";
import type { WorldOnPage } from "./WorldOnPage";

/** Shows a text field of the browser over the game's own text field while the player types. */
export class BrowserKeyboard implements TextInput {
	constructor(private readonly world: WorldOnPage) {}

	edit({ text, mode, box, maxLength }: TextInputOptions): Promise<string> {
		const field = document.createElement("input");
		field.value = text;
		field.maxLength = maxLength;
		field.type = mode === InputMode.phoneNumber ? "tel" : "text";
		const { x, y, width, height } = this.world.boxOnPage(box);
		field.style.cssText = `position: fixed; left: ${x}px; top: ${y}px; width: ${width}px; height: ${height}px;
			box-sizing: border-box; border: none; padding: 0 0.4em; font-size: ${height * 0.5}px`;
		document.body.append(field);
		field.focus();
		return new Promise((resolve) => {
			// Ends the typing as soon as a finger touches the page outside the field. Otherwise a tapped button could run
			// before the game has the new text.
			const stopTyping = ({ target }: Event) => target !== field && field.blur();
			addEventListener("pointerdown", stopTyping, true);
			field.onblur = () => {
				removeEventListener("pointerdown", stopTyping, true);
				field.remove();
				resolve(field.value);
			};
			field.onkeydown = ({ key, isComposing }) => {
				if (key === "Enter" && !isComposing) field.blur();
			};
		});
	}
}
