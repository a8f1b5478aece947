import { Button } from "@/Components/Button/Button";
import { ThumbArea } from "@/Engine/Touch/ThumbArea";
import { PRESS } from "./ColourButton";
import type { ButtonColour } from "./colours";
import { Image, type ImageAttributes } from "./Image";

interface SignButtonAttributes extends ImageAttributes {
	/** Sign on the button. The signs that begin with `round_` are plain round buttons, on which an icon can be placed. */
	sign: "close" | "add" | "add_ad" | "reduce" | "info" | "left" | "right" | `round_${ButtonColour}`;
	button?: Button;
}

/** Round button with a sign in place of text. */
export function SignButton({ sign, button, children, ...image }: SignButtonAttributes) {
	return (
		<Image path={`Button/${sign}`} {...image}>
			<Button ref={button} scale={PRESS} />
			<ThumbArea />
			{children}
		</Image>
	);
}
