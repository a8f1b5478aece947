import { Button } from "@/Components/Button/Button";
import { ButtonColours } from "@/Components/Other/ButtonColours";
import { ref } from "@/Engine/Prefab/references";
import { Label } from "@/Engine/Text/Label";
import { ColourButton, type ColourButtonAttributes } from "./ColourButton";
import type { ButtonColour } from "./colours";
import { picture } from "./Image";
import { labelOf } from "./labels";

interface ChangingButtonAttributes extends Omit<ColourButtonAttributes, "colour"> {
	/** Colours that the button can have. The button starts with the first colour. */
	colours: ButtonColour[];
	/** Component with which code changes the colour and the text. */
	look: ButtonColours;
}

/** Button whose colour and text can be changed while the game runs. */
export function ChangingButton({ colours, look, text = "", button, children, ...image }: ChangingButtonAttributes) {
	const press = button ?? ref(Button);
	const words = labelOf(text);
	const label = words.label ?? ref(Label);
	return (
		<ColourButton colour={colours[0]} button={press} text={{ ...words, label }} {...image}>
			<ButtonColours
				ref={look}
				button={press}
				words={label}
				colours={colours}
				pictures={colours.map((colour) => picture(`Button/${colour}`))}
			/>
			{children}
		</ColourButton>
	);
}
