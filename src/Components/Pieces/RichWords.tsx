import { asset } from "@/Engine/Prefab/references";
import { Font } from "@/Engine/Text/Font";
import { RichText } from "@/Engine/Text/RichText";
import { INK, WHITE } from "./colours";
import type { LabelAttributes } from "./labels";

interface RichWordsAttributes extends Omit<LabelAttributes, "label" | "outline"> {
	/** True for text on paper. Such text has no outline, and is brown unless `color` is set. */
	onPaper?: boolean;
	rich?: RichText;
}

/** Text that can have several colours. Has a dark outline unless `onPaper` is true. */
export function RichWords({
	text,
	size = 24,
	onPaper = false,
	color = onPaper ? INK : WHITE,
	align = "left",
	fit,
	rich,
	children,
	...node
}: RichWordsAttributes) {
	return (
		<node color={color} {...node}>
			<RichText
				ref={rich}
				text={text}
				font={asset(Font, "Fonts/Title")}
				fontSize={size}
				outline={onPaper ? null : { width: 2, color: 0x4f2b1c }}
				align={align}
				fit={fit}
			/>
			{children}
		</node>
	);
}
