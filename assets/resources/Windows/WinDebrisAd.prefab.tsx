/*
 * Fills the shared ad offer with a prize of worker fragments. The count has no text here, so other
 * code must set it.
 */
import { TitleLabel } from "@/Components/Pieces/labels";
import { EnumAdType } from "@/Datas/TableConfig";
import { Offer, Prize } from "@/Logics/Windows/Pieces/Offer";

export default (
	<Offer
		name="WinDebrisAd"
		title="碎片不足"
		scene="shrine"
		words={{ text: "这名职员的碎片不够用了..但是你可以向月隐寺的雕像拜拜..说不定....", width: 440 }}
		sure="磕头拜拜"
		type={EnumAdType.eAd_debirs}
	>
		<Prize icon="Images/CommonIcon/Item/item_icon_4006">
			<TitleLabel name="count" bind size={42} y={-66} />
		</Prize>
	</Offer>
);
