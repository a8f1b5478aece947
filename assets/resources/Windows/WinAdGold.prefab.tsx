/*
 * Lays out the offer of gold for watching an ad. Offer supplies the frame, the words and the
 * confirm button for the given ad type, while the prize with its amount and the cancel button are
 * added as children.
 */
import { ColourButton } from "@/Components/Pieces/ColourButton";
import { TitleLabel } from "@/Components/Pieces/labels";
import { EnumAdType } from "@/Datas/TableConfig";
import { Offer, Prize } from "@/Logics/Windows/Pieces/Offer";

export default (
	<Offer
		name="WinAdGold"
		title="金币不足啦!"
		scene="stage"
		words={{ text: "没有什么是看一条广告不能解决的；\n如果有，那就再看一条！", name: "tip", bind: true, width: 560 }}
		sure="领取"
		type={EnumAdType.eAd_Gold}
		isNarrow
	>
		<Prize icon="Images/CommonIcon/Item/item_icon_2">
			<TitleLabel name="num" bind text="" size={42} y={-66} />
		</Prize>
		<ColourButton
			name="cancel"
			bind
			colour="blue"
			text={{ text: "放弃", size: 36 }}
			width={250}
			height={92}
			x={-164}
			y={-170}
		/>
	</Offer>
);
