/*
 * Fills the shared GiftPage for a gift on a timer. The ribbon, the burst and the clock go in
 * through show, while the heading, the bundle, the old price and the buy button are children. The
 * time and prices are fixed texts.
 */
import { ColourButton } from "@/Components/Pieces/ColourButton";
import { Heading } from "@/Components/Pieces/Heading";
import { Image } from "@/Components/Pieces/Image";
import { BodyLabel, TitleLabel } from "@/Components/Pieces/labels";
import { Panel } from "@/Components/Pieces/Panel";
import { Bundle, GiftPage } from "@/Gallery/Design/gift";

/**
 * The red line is a child of the old price and moves with it. It runs from -12 to 80, towards the
 * sum at the end of the words, so a longer text or another size calls for a new x and width.
 */
export default (
	<GiftPage
		icon={3}
		name="限时礼包"
		scene="hurried_gift"
		show={
			<node name="words">
				<Image name="ribbon" path="Window/ribbon" y={186} scale={0.94}>
					<TitleLabel name="lb_gift_title" text="玄武礼包" size={38} y={4} />
				</Image>
				<Image name="burst" path="Images/Scene/luck" x={-164} y={40}>
					<TitleLabel name="worth" text="10倍限时礼包！" size={25} width={110} fit="wrap" angle={8} y={1} />
				</Image>
				<Panel name="time" look="plank" width={216} height={58} y={-194}>
					<Image name="clock" path="Mark/clock" scale={0.86} x={-74} y={4} />
					<TitleLabel name="lb_time" text="07:36:12" size={28} x={18} y={4} />
				</Panel>
			</node>
		}
	>
		<Heading text="超多惊喜的限时礼包哦！" size={28} width={500} y={172} />
		<Bundle
			y={70}
			items={[
				[1, 4, "60"],
				[2, 3, "30000"],
				[21, 1, "60"],
				[3149, 2, "1"],
			]}
		/>
		<BodyLabel name="lb_original_price" text="原价：￥68" size={25} color={0xa0622c} y={-34}>
			<Image name="crossed" path="Window/line" sliced color={0xe0352b} width={92} height={5} x={34} y={-1} />
		</BodyLabel>
		<ColourButton
			name="btn_goto"
			text={{ text: "￥6", size: 40, name: "lb_goto" }}
			colour="gold"
			width={300}
			height={92}
			y={-118}
		/>
	</GiftPage>
);
