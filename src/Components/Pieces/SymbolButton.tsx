import { Button } from "@/Components/Button/Button";
import { ThumbArea } from "@/Engine/Touch/ThumbArea";
import { PRESS } from "./ColourButton";
import { Image, type ImageAttributes } from "./Image";

interface SymbolButtonAttributes extends ImageAttributes {
	/** Symbol on the button. A name with `round_` gives a round button without a symbol. */
	symbol: "close" | "add" | "add_ad" | "info" | "round_green" | "round_gold" | "round_wood";
	button?: Button;
}

/** Button with a symbol in place of text. */
export function SymbolButton({ symbol, button, children, ...image }: SymbolButtonAttributes) {
	return (
		<Image path={`Button/${symbol}`} {...image}>
			<Button ref={button} scale={PRESS} />
			<ThumbArea />
			{children}
		</Image>
	);
}
