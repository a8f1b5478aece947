import { Layout } from "@/Engine/Layout/Layout";
import type { Label } from "@/Engine/Text/Label";
import { BUTTON_OUTLINES } from "./colours";
import { Image, type ImageAttributes } from "./Image";
import { TitleLabel } from "./labels";
import type { NodeAttributes } from "./NodeAttributes";

interface PriceTagAttributes extends ImageAttributes {
	price: Label;
	/** Additional components for the label with the price. */
	number?: NodeAttributes["children"];
}

/** Shows the price of a locked customer seat or cargo slot. The tag itself is not a button. */
export function PriceTag({ price, number, width = 110, children, ...image }: PriceTagAttributes) {
	return (
		<Image path="Button/gold" sliced width={width} height={52} {...image}>
			<node name="cost" y={3}>
				<Layout resizes spacingX={2} />
				<Image name="icon" path="Icon/coin_on_gold" width={26} height={26} />
				<TitleLabel name="count" label={price} size={20} outline={BUTTON_OUTLINES.gold}>
					{number}
				</TitleLabel>
			</node>
			{children}
		</Image>
	);
}
