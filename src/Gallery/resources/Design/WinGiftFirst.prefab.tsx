/*
 * Fills the shared GiftPage for the first purchase: a ribbon with the worth over the scene, then a
 * heading, a bundle of four items and the button that leads to the shop.
 */
import { ColourButton } from "@/Components/Pieces/ColourButton";
import { Heading } from "@/Components/Pieces/Heading";
import { Image } from "@/Components/Pieces/Image";
import { TitleLabel } from "@/Components/Pieces/labels";
import { Bundle, GiftPage } from "@/Gallery/Design/gift";

/**
 * The ribbon goes in through show, apart from the children, so GiftPage receives the two as
 * separate parts.
 */
export default (
	<GiftPage
		icon={2}
		name="首充礼包"
		scene="first_gift"
		show={
			<Image name="ribbon" path="Window/ribbon" y={186} scale={0.94}>
				<TitleLabel name="lb_gift_title" text="礼包价值68元!" size={36} y={4} />
			</Image>
		}
	>
		<Heading text="超值首充哦~快来看看吧！" size={28} width={500} y={172} />
		<Bundle
			y={54}
			items={[
				[1, 4, "180"],
				[2, 3, "50000"],
				[3, 2, "20"],
				[3010, 3, "1"],
			]}
		/>
		<ColourButton
			name="btn_goto"
			text={{ text: "前往充值", size: 36, name: "lb_goto" }}
			colour="gold"
			width={300}
			height={92}
			y={-118}
		/>
	</GiftPage>
);
