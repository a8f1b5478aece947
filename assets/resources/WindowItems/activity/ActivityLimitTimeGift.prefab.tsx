/*
 * Lays out the page of a limited-time gift: title, countdown, goods, price and button. GiftPage
 * receives the elements in two groups, those for the picture through inPicture and the rest as
 * children. The parts object goes whole to the ActivityLimitTimeGift component and member by
 * member to the elements, which is how that component reaches the label or button it has to
 * change.
 */
import { ColourButton } from "@/Components/Pieces/ColourButton";
import { Heading } from "@/Components/Pieces/Heading";
import { Image } from "@/Components/Pieces/Image";
import { BodyLabel, TitleLabel } from "@/Components/Pieces/labels";
import { Panel } from "@/Components/Pieces/Panel";
import { partsOf } from "@/Engine/Prefab/references";
import { ActivityLimitTimeGift } from "@/Logics/Windows/Item/Activity/ActivityLimitTimeGift";
import { GiftBundle } from "@/Logics/Windows/Pieces/GiftBundle";
import { GiftPage } from "@/Logics/Windows/Pieces/GiftPage";

const page = partsOf(ActivityLimitTimeGift);

/**
 * The line that crosses out the old price is a child of the price label, so it moves with the
 * label. Its width is fixed at 92, so a much longer price would stick out beyond it.
 */
export default (
	<GiftPage
		name="ActivityLimitTimeGift"
		scene="hurried_gift"
		page={<ActivityLimitTimeGift parts={page} />}
		inPicture={
			<node name="words">
				<Image name="ribbon" path="Window/ribbon" y={186} scale={0.94}>
					<TitleLabel name="lb_gift_title" label={page.lb_gift_title} size={38} y={4} />
				</Image>
				<Image name="burst" path="Images/Scene/luck" x={-164} y={40}>
					<TitleLabel name="worth" text="10倍限时礼包！" size={25} width={110} fit="wrap" angle={8} y={1} />
				</Image>
				<Panel name="time" look="plank" width={216} height={58} y={-194}>
					<Image name="clock" path="Mark/clock" scale={0.86} x={-74} y={4} />
					<TitleLabel name="lb_time" label={page.lb_time} text="00:00:00" size={28} x={18} y={4} />
				</Panel>
			</node>
		}
	>
		<Heading text="超多惊喜的限时礼包哦！" size={28} width={500} y={172} />
		<GiftBundle items={page.nd_ly_props} y={70} />
		<BodyLabel name="lb_original_price" label={page.lb_original_price} size={25} color={0xa0622c} y={-34}>
			<Image name="crossed" path="Window/line" sliced color={0xe0352b} width={92} height={5} x={34} y={-1} />
		</BodyLabel>
		<ColourButton
			name="btn_goto"
			button={page.btn_goto}
			text={{ label: page.lb_goto, size: 40 }}
			colour="gold"
			width={300}
			height={92}
			y={-118}
		/>
	</GiftPage>
);
