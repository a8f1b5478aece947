/*
 * Fills the shared `GiftPage` with the offer for a first purchase: a ribbon title in the picture,
 * then a heading, the gifts and one button. `ActivityFirstCharge` receives the title, the gift
 * container, the button and the red point.
 */
import { ChangingButton } from "@/Components/Pieces/ChangingButton";
import { Heading } from "@/Components/Pieces/Heading";
import { Image } from "@/Components/Pieces/Image";
import { TitleLabel } from "@/Components/Pieces/labels";
import { RedPoint } from "@/Components/Pieces/RedPoint";
import { partsOf } from "@/Engine/Prefab/references";
import { ActivityFirstCharge } from "@/Logics/Windows/Item/Activity/ActivityFirstCharge";
import { GiftBundle } from "@/Logics/Windows/Pieces/GiftBundle";
import { GiftPage } from "@/Logics/Windows/Pieces/GiftPage";

const page = partsOf(ActivityFirstCharge);

/**
 * The button hands over two references: `btn_goto` for the press and `look_goto` for the
 * appearance, which can change between gold and green. The order of `colours` is the order of the
 * looks.
 */
export default (
	<GiftPage
		name="ActivityFirstCharge"
		scene="first_gift"
		page={<ActivityFirstCharge parts={page} />}
		inPicture={
			<Image name="ribbon" path="Window/ribbon" y={186} scale={0.94}>
				<TitleLabel name="lb_gift_title" label={page.lb_gift_title} size={36} y={4} />
			</Image>
		}
	>
		<Heading text="超值首充哦~快来看看吧！" size={28} width={500} y={172} />
		<GiftBundle items={page.nd_ly_props} y={54} />
		<ChangingButton
			name="btn_goto"
			button={page.btn_goto}
			look={page.look_goto}
			colours={["gold", "green"]}
			text={{ size: 36 }}
			width={300}
			height={92}
			y={-118}
		>
			<RedPoint name="sp_red_point" ref={page.sp_red_point} scale={1.2} x={142} y={38} />
		</ChangingButton>
	</GiftPage>
);
