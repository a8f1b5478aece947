import { Layout } from "@/Engine/Layout/Layout";
import type { Node } from "@/Engine/Scene/Node";
import { Caption, ColourButton, type ColourButtonAttributes } from "./ColourButton";
import { Image } from "./Image";
import { labelOf, TitleLabel } from "./labels";

export interface AdButtonAttributes extends ColourButtonAttributes {
	/**
	 * Nodes of the play icon and the ad card. `ADStateComponent` shows the ad card instead of the play icon while the
	 * player has ad cards. Without `icons`, the button has no ad card.
	 */
	icons?: { ad: Node; card: Node };
	/** Number on the ad card: how many ad cards the player must pay. */
	needAd_itemCount?: number;
}

/** Purple button for watching an ad, with a play icon beside the text. */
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
