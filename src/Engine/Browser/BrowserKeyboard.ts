import { InputMode, type TextInput, type TextInputOptions } from "../Platform/TextInput";
import type { WorldOnPage } from "./WorldOnPage";

/** A text field of the page, laid over the game's own while the player types. */
export class BrowserKeyboard implements TextInput {
	constructor(private readonly world: WorldOnPage) {}

	edit({ text, mode, box, longest }: TextInputOptions): Promise<string> {
		const field = document.createElement("input");
		field.value = text;
		field.maxLength = longest;
		field.type = mode === InputMode.phoneNumber ? "tel" : "text";
		const { x, y, width, height } = this.world.boxOnPage(box);
		field.style.cssText = `position: fixed; left: ${x}px; top: ${y}px; width: ${width}px; height: ${height}px;
			box-sizing: border-box; border: none; padding: 0 0.4em; font-size: ${height * 0.5}px`;
		document.body.append(field);
		field.focus();
		return new Promise((resolve) => {
			// A finger takes the focus only after its tap, and what it taps on may need the text.
			const leave = ({ target }: Event) => target !== field && field.blur();
			addEventListener("pointerdown", leave, true);
			field.onblur = () => {
				removeEventListener("pointerdown", leave, true);
				field.remove();
				resolve(field.value);
			};
			field.onkeydown = ({ key, isComposing }) => {
				if (key === "Enter" && !isComposing) field.blur();
			};
		});
	}
}
