import { Button } from "@/Components/Button/Button";
import { AdButton, type AdButtonAttributes } from "@/Components/Pieces/AdButton";
import type { EnumAdType } from "@/Datas/TableConfig";
import { ref } from "@/Engine/Prefab/references";
import { Node } from "@/Engine/Scene/Node";
import { ADStateComponent } from "@/Logics/Components/ADStateComponent";

interface AdRewardButtonAttributes extends Omit<AdButtonAttributes, "icons"> {
	type?: EnumAdType;
	/** Reference to the button's `ADStateComponent`. */
	ad?: ADStateComponent;
	/** Node with the price of the reward, if the player can pay with an item instead of an ad. */
	price?: Node;
}

/**
 * Button for a reward that the player gets for an ad or an item. `adEndCallback` of the `ADStateComponent` must request
 * the reward.
 */
export function AdRewardButton({ type, ad, price, button, children, ...look }: AdRewardButtonAttributes) {
	const press = button ?? ref(Button);
	const icons = { ad: ref(Node), card: ref(Node) };
	return (
		<AdButton {...look} button={press} icons={icons}>
			<ADStateComponent ref={ad} btn_ad={press} nd_ad={icons.ad} nd_item={icons.card} nd_gold={price} ad_type={type} />
			{children}
		</AdButton>
	);
}
