/*
 * Lays out the beginner task panel of the HUD with its icon, reward, text, two buttons and a
 * pointing hand. NewPlayerTaskItem gets the changing elements through the parts object. The panel
 * and both buttons have guide keys of their own, so a guide step can point at the task, the claim
 * button or the go button.
 */
import { ColourButton } from "@/Components/Pieces/ColourButton";
import { Image } from "@/Components/Pieces/Image";
import { TitleLabel } from "@/Components/Pieces/labels";
import { Panel } from "@/Components/Pieces/Panel";
import { PointingHand } from "@/Components/Pieces/PointingHand";
import { RichWords } from "@/Components/Pieces/RichWords";
import { TEnumGuideNodeKey } from "@/Datas/TableConfig";
import { Widget } from "@/Engine/Layout/Widget";
import { partsOf } from "@/Engine/Prefab/references";
import { GuideComponent_RectPoint } from "@/Logics/Managers/GuideManager/Component/GuideComponent_RectPoint";
import { NewPlayerTaskItem } from "@/Logics/Windows/Item/hud/NewPlayerTaskItem";

const task = partsOf(NewPlayerTaskItem);
/** Size and position of both buttons. `btn_go` covers `btn_get` until the task is done. */
const button = { width: 112, height: 70, x: 144, y: 4 };

/**
 * The text is 220 wide around x -31, so it ends at 79, and the buttons begin at 144 - 56 = 88;
 * longer text shrinks instead of running under them. The hand comes last, so it is drawn over the
 * buttons, and takes its position from the same constant.
 */
export default (
	<Panel name="NewPlayerTaskItem" look="plank" width={430} height={90}>
		<Widget bottom={152} left={8} />
		<NewPlayerTaskItem parts={task} />
		<GuideComponent_RectPoint GuideNodeKey={TEnumGuideNodeKey.eWinHud_NewbieTask} />
		<Image name="icon" sprite={task.sp_icon} width={54} height={54} x={-171} y={10} />
		<TitleLabel name="reward" label={task.lb_reward} size={21} x={-171} y={-24} />
		<RichWords name="info" rich={task.lb_info} size={24} width={220} height={72} fit="shrink" x={-31} y={3} />
		<ColourButton name="btn_get" button={task.btn_get} text={{ text: "领取", size: 27 }} {...button}>
			<GuideComponent_RectPoint GuideNodeKey={TEnumGuideNodeKey.eWinHud_NewbieTaskReward} />
		</ColourButton>
		<ColourButton name="btn_go" button={task.btn_go} colour="blue" text={{ text: "前往", size: 27 }} {...button}>
			<GuideComponent_RectPoint GuideNodeKey={TEnumGuideNodeKey.eWinHud_NewbieTaskGoTo} />
		</ColourButton>
		<PointingHand name="nd_hand" ref={task.nd_hand} x={button.x} y={button.y} />
	</Panel>
);
