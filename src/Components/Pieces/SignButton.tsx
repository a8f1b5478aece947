import { Button } from "@/Components/Button/Button";
import { ThumbArea } from "@/Engine/Touch/ThumbArea";
import { PRESS } from "./ColourButton";
import type { ButtonColour } from "./colours";
import { Image, type ImageAttributes } from "./Image";

interface SignButtonAttributes extends ImageAttributes {
	/** A round button in a colour has room for an icon of its own. */
	sign: "close" | "add" | "add_ad" | "reduce" | "info" | "left" | "right" | `round_${ButtonColour}`;
	button?: Button;
}

/** A round button without words. */
export function SignButton({ sign, button, children, ...image }: SignButtonAttributes) {
	return (
		<Image path={`Button/${sign}`} {...image}>
			<Button ref={button} scale={PRESS} />
			<ThumbArea />
			{children}
		</Image>
	);
}
