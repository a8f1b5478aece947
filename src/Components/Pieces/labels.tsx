import { asset } from "@/Engine/Prefab/references";
import { Font } from "@/Engine/Text/Font";
import { Label } from "@/Engine/Text/Label";
import type { TextAlign } from "@/Engine/Text/TextBlock";
import type { TextFit } from "@/Engine/Text/TextView";
import { INK, WHITE } from "./colours";
import type { NodeAttributes } from "./NodeAttributes";

export interface LabelAttributes extends NodeAttributes {
	text?: string;
	size?: number;
	/** Colour of the outline around the letters. Without this colour, only `TitleLabel` draws an outline. */
	outline?: number;
	align?: TextAlign;
	/** How text and node size are fitted to each other. "wrap" and "shrink" need a `width`. */
	fit?: TextFit;
	label?: Label;
}

/** White letters with a dark outline, for text on ribbons, buttons and pictures. */
export function TitleLabel(attributes: LabelAttributes) {
	return labelWith("Fonts/Title", { color: WHITE, outline: INK, ...attributes });
}

/** Brown letters in the font for titles, for text on paper. */
export function BodyLabel(attributes: LabelAttributes) {
	return labelWith("Fonts/Title", { color: INK, ...attributes });
}

/** Plain letters, for long texts and small numbers. */
export function TextLabel(attributes: LabelAttributes) {
	return labelWith("Fonts/Text", { color: INK, ...attributes });
}

/** Text inside a larger piece: only the text, or all attributes of a label. */
export type LabelOrText = string | LabelAttributes;

export function labelOf(words: LabelOrText): LabelAttributes {
	return typeof words === "string" ? { text: words } : words;
}

function labelWith(font: string, attributes: LabelAttributes) {
	const { text, size = 26, outline, align, fit, label, children, ...node } = attributes;
	return (
		<node {...node}>
			<Label
				ref={label}
				text={text}
				font={asset(Font, font)}
				fontSize={size}
				outline={outline === undefined ? null : { width: size * 0.1, color: outline }}
				align={align}
				fit={fit}
			/>
			{children}
		</node>
	);
}
