/*
 * Fills the shared Offer window for a lack of fragments: a shrine scene, the words, the button's
 * text and one Prize with its count.
 */
import { TitleLabel } from "@/Components/Pieces/labels";
import { Offer, Prize } from "@/Gallery/Design/offer";

export default (
	<Offer
		name="WinDebrisAd"
		title="碎片不足"
		scene="shrine"
		words={{ text: "这名职员的碎片不够用了..但是你可以向月隐寺的雕像拜拜..说不定....", width: 440 }}
		sure="磕头拜拜"
	>
		<Prize icon="Images/CommonIcon/Item/item_icon_4006">
			<TitleLabel name="count" bind text="15" size={42} y={-66} />
			<TitleLabel name="rate" bind text="" />
		</Prize>
	</Offer>
);
