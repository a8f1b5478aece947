import { Image, type ImageAttributes, type ImageOrPath, imageOf } from "./Image";
import { type LabelOrText, labelOf, TitleLabel } from "./labels";

interface CountPillAttributes extends ImageAttributes {
	icon: ImageOrPath;
	count?: LabelOrText;
}

/** How much the player has of something: a dark pill with an icon that looks over its left end. A button may stand at its right end. */
export function CountPill({ icon, count = "0", width = 156, children, ...image }: CountPillAttributes) {
	return (
		<Image path="Hud/pill" sliced width={width} height={40} {...image}>
			<Image name="icon" width={50} height={50} x={10 - width / 2} {...imageOf(icon)} />
			<TitleLabel name="count" size={22} x={8} {...labelOf(count)} />
			{children}
		</Image>
	);
}
