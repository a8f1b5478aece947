import { Button } from "@/Components/Button/Button";
import { ScaleTransition } from "@/Components/Button/Transitions/ScaleTransition";
import { BUTTON_OUTLINES, type ButtonColour } from "./colours";
import { Image, type ImageAttributes } from "./Image";
import { type LabelAttributes, type LabelOrText, labelOf, TitleLabel } from "./labels";

/** Press effect that makes a button slightly smaller. */
export const PRESS = new ScaleTransition(0.94, 0.07);

export interface ColourButtonAttributes extends ImageAttributes {
	colour?: ButtonColour;
	text?: LabelOrText;
	button?: Button;
}

/** Wide button with an optional text. */
export function ColourButton({ colour = "green", text, button, children, ...image }: ColourButtonAttributes) {
	return (
		<Image path={`Button/${colour}`} sliced width={160} height={64} {...image}>
			<Button ref={button} scale={PRESS} />
			{text === undefined ? null : <Caption colour={colour} name="caption" {...labelOf(text)} />}
			{children}
		</Image>
	);
}

/** Text on a button, with an outline that matches the button's colour. */
export function Caption({ colour = "green", ...label }: LabelAttributes & { colour?: ButtonColour }) {
	return <TitleLabel outline={BUTTON_OUTLINES[colour]} y={3} {...label} />;
}
