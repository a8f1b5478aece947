/*
 * Fills the shared ad offer with a coin prize, whose amount and rate are left empty for other
 * code.
 */
import { Image } from "@/Components/Pieces/Image";
import { TitleLabel } from "@/Components/Pieces/labels";
import { EnumAdType } from "@/Datas/TableConfig";
import { Layout } from "@/Engine/Layout/Layout";
import { Offer, Prize } from "@/Logics/Windows/Pieces/Offer";

/**
 * The burst stays outside the layout of count and info, so a longer amount doesn't push it aside.
 */
export default (
	<Offer
		name="WinCoinAd"
		title="广告致富"
		scene="stage"
		words="一夜暴富之无限广告流，广告前请先洗脸"
		sure="确定"
		type={EnumAdType.eAd_HudCoin}
	>
		<Prize icon="Images/CommonIcon/Item/item_icon_1">
			<node name="words" y={-66}>
				<Layout resizes spacingX={8} />
				<TitleLabel name="count" bind size={42} />
				<TitleLabel name="info" bind size={36} />
			</node>
			<Image name="burst" bind path="Images/Scene/luck" x={170} y={34}>
				<TitleLabel name="rate" bind size={25} width={104} fit="wrap" angle={8} y={1} />
			</Image>
		</Prize>
	</Offer>
);
