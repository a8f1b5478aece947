import { Button } from "@/Components/Button/Button";
import { ThumbArea } from "@/Engine/Touch/ThumbArea";
import { PRESS } from "./ColourButton";
import { Image, type ImageAttributes, type ImageOrPath, imageOf } from "./Image";
import { type LabelOrText, labelOf, TitleLabel } from "./labels";

export interface CountPillAttributes extends ImageAttributes {
	icon: ImageOrPath;
	count?: LabelOrText;
	/** True if the player can tap the field to get more. A plus sign then appears at the right end. */
	canAdd?: boolean;
	button?: Button;
}

/** Shows an amount, for example the player's gold. */
export function CountPill({
	icon,
	count = "0",
	canAdd = false,
	button,
	width = 156,
	children,
	...image
}: CountPillAttributes) {
	return (
		<Image path="Hud/pill" sliced width={width} height={40} {...image}>
			<Image name="icon" width={50} height={50} x={10 - width / 2} {...imageOf(icon)} />
			<TitleLabel name="count" size={22} x={8} {...labelOf(count)} />
			{canAdd ? (
				<>
					<Button ref={button} scale={PRESS} />
					<ThumbArea />
					<Image name="plus" path="Button/add" scale={0.6} x={width / 2 - 14} />
				</>
			) : null}
			{children}
		</Image>
	);
}
