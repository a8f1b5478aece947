import type { Button } from "@/Components/Button/Button";
import { BUTTON_OUTLINES, type ButtonColour } from "@/Components/Pieces/colours";
import type { Picture } from "@/Engine/Pictures/Picture";
import { Sprite } from "@/Engine/Pictures/Sprite";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Label } from "@/Engine/Text/Label";

/** Changes the colour of a button and the outline colour of its text. */
export class ButtonColours extends Component {
	static needs = [Sprite];

	@stored button!: Button;
	@stored words!: Label;
	@stored colours: ButtonColour[] = [];
	/** Button pictures for `colours`, in the same order. */
	@stored pictures: Picture[] = [];

	/** Changes the text and the colour of the button. With "grey", the button cannot be pressed. */
	Show(colour: ButtonColour | "grey", text: string): void {
		this.button.Interactable = colour !== "grey";
		this.words.text = text;
		const { outline } = this.words;
		if (colour === "grey" || !outline || outline.color === BUTTON_OUTLINES[colour]) return;

		this.words.outline = { ...outline, color: BUTTON_OUTLINES[colour] };
		const sprite = this.node.getComponent(Sprite);
		if (sprite) sprite.picture = this.pictures[this.colours.indexOf(colour)];
	}
}
