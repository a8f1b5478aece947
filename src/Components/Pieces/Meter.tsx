import { ProgressBar } from "@/Engine/Pictures/ProgressBar";
import { Sprite } from "@/Engine/Pictures/Sprite";
import { ref } from "@/Engine/Prefab/references";
import { INK, WHITE } from "./colours";
import { Image, type ImageAttributes } from "./Image";
import { type LabelOrText, labelOf, TextLabel } from "./labels";

export interface MeterAttributes extends ImageAttributes {
	colour?: "green" | "blue" | "gold" | "orange" | "red";
	/** Filled part of the bar, from 0 to 1. */
	fill?: number;
	text?: LabelOrText;
	/** Attributes of the coloured part of the bar. */
	bar?: ImageAttributes;
	progress?: ProgressBar;
}

const RIM = 3;

/** Progress bar with text on it: a coloured bar in a dark groove. */
export function Meter({
	colour = "green",
	fill = 0,
	text = "",
	bar = {},
	progress,
	width = 200,
	height = 24,
	children,
	...image
}: MeterAttributes) {
	const sprite = bar.sprite ?? ref(Sprite);
	return (
		<Image path="Bar/trough" sliced width={width} height={height} {...image}>
			<ProgressBar ref={progress} bar={sprite} fill={fill} />
			<Image
				name="bar"
				path={`Bar/${colour}`}
				sliced
				width={width - 2 * RIM}
				height={height - 2 * RIM}
				{...bar}
				sprite={sprite}
			/>
			<TextLabel name="text" size={Math.round(height * 0.66)} color={WHITE} outline={INK} {...labelOf(text)} />
			{children}
		</Image>
	);
}
