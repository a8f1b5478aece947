import { Layout } from "@/Engine/Layout/Layout";
import type { Node } from "@/Engine/Scene/Node";
import { Caption, ColourButton, type ColourButtonAttributes } from "./ColourButton";
import { Image } from "./Image";
import { labelOf, TitleLabel } from "./labels";

export interface AdButtonAttributes extends ColourButtonAttributes {
	/** Nodes of the play icon and of the ad card. The ad card can be shown in place of the play icon. */
	icons?: { ad: Node; card: Node };
	/** Number of ad cards that the player must pay, shown on the ad card. */
	needAd_itemCount?: number;
}

/**
 * Purple button for something that the player gets for watching an advertisement. Has a white play icon beside the
 * text.
 */
export function AdButton({ text = "", icons, needAd_itemCount = 1, children, ...button }: AdButtonAttributes) {
	return (
		<ColourButton colour="purple" {...button}>
			<node name="words" y={3}>
				<Layout resizes spacingX={8} />
				<Image ref={icons?.ad} name="ad" path="Mark/play" width={46} height={46} />
				{icons && (
					<Image ref={icons.card} name="card" path={AD_CARD} width={58} height={58} active={false}>
						<TitleLabel name="num" text={String(needAd_itemCount)} size={24} x={20} y={-16} />
					</Image>
				)}
				<Caption colour="purple" name="caption" y={0} {...labelOf(text)} />
			</node>
			{children}
		</ColourButton>
	);
}

const AD_CARD = "Images/CommonIcon/Item/item_icon_4";
