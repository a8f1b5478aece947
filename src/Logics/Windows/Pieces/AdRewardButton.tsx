import { Button } from "@/Components/Button/Button";
import { AdButton, type AdButtonAttributes } from "@/Components/Pieces/AdButton";
import type { EnumAdType } from "@/Datas/TableConfig";
import { ref } from "@/Engine/Prefab/references";
import { Node } from "@/Engine/Scene/Node";
import { ADStateComponent } from "@/Logics/Components/ADStateComponent";

interface AdRewardButtonAttributes extends Omit<AdButtonAttributes, "icons"> {
	type?: EnumAdType;
	/** Reference that gets the button's `ADStateComponent`. */
	ad?: ADStateComponent;
	/** Node with the price of the reward, if the player can pay with an item instead of an ad. */
	price?: Node;
}

/**
 * Button that gives a reward for a watched ad or an ad card. The reward itself must be given by `adEndCallback` of the
 * `ADStateComponent`.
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
