/*
 * Puts an icon and a number in a row inside a `ColourButton`, in place of that button's own
 * `text`.
 */
import { Layout } from "@/Engine/Layout/Layout";
import { Caption, ColourButton, type ColourButtonAttributes } from "./ColourButton";
import { Image, type ImageOrPath, imageOf } from "./Image";
import { type LabelOrText, labelOf } from "./labels";

interface PriceButtonAttributes extends ColourButtonAttributes {
	/**
	 * A plain path keeps the size of 40 by 40. Attributes of an `Image` can replace that size,
	 * because they are spread last.
	 */
	icon?: ImageOrPath;
	price?: LabelOrText;
}

/** Button that shows a price, with the icon of the currency beside the number. */
export function PriceButton({
	colour = "gold",
	icon = "Icon/coin_on_gold",
	price = "",
	children,
	...button
}: PriceButtonAttributes) {
	// The colour is passed on twice, so that the outline of the number matches the background.
	return (
		<ColourButton colour={colour} {...button}>
			<node name="price" y={3}>
				<Layout resizes spacingX={6} />
				<Image name="icon" width={40} height={40} {...imageOf(icon)} />
				<Caption colour={colour} name="count" y={0} {...labelOf(price)} />
			</node>
			{children}
		</ColourButton>
	);
}
