/*
 * Lays out a speech panel with three choices for details, discarding and automatic production, and
 * hands the buttons to `Floating_ItemOp`. The third choice also exposes its label, flash ring,
 * icon state and pointing hand, because these change with the repeat setting.
 */
import { StateSpriteFrame } from "@/Components/Other/StateSpriteFrame";
import { Image, picture } from "@/Components/Pieces/Image";
import { MenuChoice } from "@/Components/Pieces/MenuChoice";
import { PointingHand } from "@/Components/Pieces/PointingHand";
import { partsOf } from "@/Engine/Prefab/references";
import { FlashItemComponent } from "@/Logics/Components/FlashItemComponent";
import { Floating_ItemOp } from "@/Logics/Windows/Floating/Floating_ItemOp";

/**
 * The frames for `ssf_repeat` are given without names, so their order matters: index 0 is the
 * `repeat_off` picture and index 1 is `repeat`. Swapping them would show the wrong state.
 */
const menu = partsOf(Floating_ItemOp);

/** Menu above a batch of goods or monsters. */
export default (
	<node name="Floating_ItemOp" width={336} height={196} anchorY={0}>
		<Floating_ItemOp parts={menu} />
		<Image name="panel" path="Tip/panel" sliced width={336} height={148} y={122}>
			<Image name="tail" path="Tip/panel_tail" y={-76} />
			<MenuChoice name="btn_detail" button={menu.btn_detail} text="详情" x={-108}>
				<Image name="icon" path="Icon/detail" width={54} height={54} y={22} />
			</MenuChoice>
			<MenuChoice name="btn_del" button={menu.btn_del} text="丢弃">
				<Image name="icon" path="Icon/delete" width={54} height={54} y={22} />
			</MenuChoice>
			<MenuChoice name="btn_repeat" button={menu.btn_repeat} label={menu.lb_repeat} text="自动生产" x={108}>
				<Image name="nd_repeat_flash" ref={menu.nd_repeat_flash} path="Guide/ring" scale={0.66} y={20}>
					<FlashItemComponent start_opacity={60} />
				</Image>
				<Image name="icon" path="Mark/repeat" width={54} height={54} y={22}>
					<StateSpriteFrame ref={menu.ssf_repeat} arr_frame={[picture("Mark/repeat_off"), picture("Mark/repeat")]} />
				</Image>
				<PointingHand ref={menu.nd_hand} x={22} y={20} />
			</MenuChoice>
		</Image>
	</node>
);
