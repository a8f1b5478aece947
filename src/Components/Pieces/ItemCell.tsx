import { Image, type ImageAttributes, type ImageOrPath, imageOf } from "./Image";
import { type LabelOrText, labelOf, TitleLabel } from "./labels";

interface ItemCellAttributes extends ImageAttributes {
	/** Quality of the item, from 0 to 5. "empty" shows an empty cell and "shut" shows a locked cell. */
	quality?: number | "empty" | "shut";
	icon?: ImageOrPath;
	count?: LabelOrText;
	/** Width and height of the cell. */
	size?: number;
}

/** Cell with an item and its count. The background has the colour of the item's quality. */
export function ItemCell({ quality = 0, icon = {}, count = "", size = 104, children, ...image }: ItemCellAttributes) {
	const look = typeof quality === "number" ? `quality_${quality}` : quality;
	const words = { size: Math.round(size * 0.24), x: size * 0.42, y: size * -0.3 };
	return (
		<Image path={`Cell/${look}`} sliced width={size} height={size} {...image}>
			<Image name="icon" width={size * 0.78} height={size * 0.78} y={2} {...imageOf(icon)} />
			<TitleLabel name="count" anchorX={1} {...words} {...labelOf(count)} />
			{children}
		</Image>
	);
}
