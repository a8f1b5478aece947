/*
 * Lays out the chest task strip of the HUD: a chest, the task text, and the time or a completion
 * mark. TapArea wraps the strip and carries btn_info, so a tap does not have to hit a small
 * button. ChestTaskItem receives the parts that change.
 */
import { Image } from "@/Components/Pieces/Image";
import { TitleLabel } from "@/Components/Pieces/labels";
import { RedPoint } from "@/Components/Pieces/RedPoint";
import { RichWords } from "@/Components/Pieces/RichWords";
import { TapArea } from "@/Components/Pieces/TapArea";
import { TEnumGuideNodeKey } from "@/Datas/TableConfig";
import { Widget } from "@/Engine/Layout/Widget";
import { partsOf } from "@/Engine/Prefab/references";
import { GuideComponent_RectPoint } from "@/Logics/Managers/GuideManager/Component/GuideComponent_RectPoint";
import { ChestTaskItem } from "@/Logics/Windows/Item/hud/ChestTaskItem";

const task = partsOf(ChestTaskItem);

/**
 * The pill hangs from its top edge: with anchorY 1, y 27 and height 54 it reaches from 27 to -27,
 * and a greater height extends it downwards only. The completion mark starts hidden because it
 * shares the right end with the time.
 */
export default (
	<TapArea name="ChestTaskItem" button={task.btn_info} width={440}>
		<Widget top={75} right={10} />
		<ChestTaskItem parts={task} />
		<GuideComponent_RectPoint GuideNodeKey={TEnumGuideNodeKey.eWinTop_ChestTask} />
		<Image name="pill" ref={task.nd_pill} path="Hud/pill" sliced width={440} height={54} anchorY={1} y={27} />
		<Image name="chest" path="Hud/chest" x={-206} y={4} />
		<RedPoint ref={task.nd_red} scale={1.2} x={-182} y={24} active={false} />
		<RichWords name="info" rich={task.lb_info} size={25} fit="wrap" anchorX={0} x={-162} />
		<TitleLabel name="time" label={task.lb_time} size={25} x={168} y={1}>
			<Image name="clock" path="Mark/clock" scale={0.8} x={-50} y={-1} />
		</TitleLabel>
		<TitleLabel
			name="compelte"
			ref={task.nd_compelte}
			text={"任务\n已完成"}
			size={20}
			color={0x9df07a}
			align="center"
			x={181}
			active={false}
		/>
	</TapArea>
);
