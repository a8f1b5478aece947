import { Layout } from "@/Engine/Layout/Layout";
import { Caption, ColourButton, type ColourButtonAttributes } from "./ColourButton";
import { Image } from "./Image";
import { labelOf } from "./labels";

/** What an advertisement pays for: always purple, always with the white disc. */
export function AdButton({ text = "", children, ...button }: ColourButtonAttributes) {
	return (
		<ColourButton colour="purple" {...button}>
			<node name="words" y={3}>
				<Layout resizes spacingX={8} />
				<Image name="ad" path="Mark/play" width={46} height={46} />
				<Caption colour="purple" name="caption" y={0} {...labelOf(text)} />
			</node>
			{children}
		</ColourButton>
	);
}
