import { Button } from "@/Components/Button/Button";
import { AdButton, type AdButtonAttributes } from "@/Components/Pieces/AdButton";
import type { EnumAdType } from "@/Datas/TableConfig";
import { ref } from "@/Engine/Prefab/references";
import { Node } from "@/Engine/Scene/Node";
import { ADStateComponent } from "@/Logics/Components/ADStateComponent";

interface AdRewardButtonAttributes extends Omit<AdButtonAttributes, "icons"> {
	type?: EnumAdType;
	/** The component, for a row's part. */
	ad?: ADStateComponent;
	/** Shows what else the reward may cost. */
	price?: Node;
}

/** The button that gives a reward for a rewarded video or an ad card. Set `adEndCallback` of its `ADStateComponent`. */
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
