/*
 * Shows a worker skill on two planks, one for the current level and one for the next, which
 * `Floating_WorkerSkill` fills.
 */
import { Image } from "@/Components/Pieces/Image";
import { BodyLabel } from "@/Components/Pieces/labels";
import { Panel } from "@/Components/Pieces/Panel";
import { RichWords } from "@/Components/Pieces/RichWords";
import { Layout, LayoutKind } from "@/Engine/Layout/Layout";
import { partsOf } from "@/Engine/Prefab/references";
import type { Label } from "@/Engine/Text/Label";
import type { RichText } from "@/Engine/Text/RichText";
import { Floating_WorkerSkill } from "@/Logics/Windows/Floating/Floating_WorkerSkill";

const panel = partsOf(Floating_WorkerSkill);

/**
 * One plank with a level on the left and its description on the right. A long level text shrinks
 * to 80 units, while a long description wraps at 276.
 */
function Level({ label, info }: { label: Label; info: RichText }) {
	return (
		<Panel name="plank" look="plank" width={392} height={104}>
			<BodyLabel name="lv" label={label} size={25} width={80} fit="shrink" color={0xffe08a} x={-143} y={3} />
			<RichWords name="info" rich={info} size={23} width={276} fit="wrap" x={48} y={3} />
		</Panel>
	);
}

/**
 * The paddings, gap and two rows add up to 27 + 104 + 20 + 104 + 35 = 290, the height of the
 * panel. Change these numbers together.
 */
export default (
	<Image name="Floating_workerskill" path="Tip/talk" sliced width={440} height={290}>
		<Floating_WorkerSkill parts={panel} />
		<Layout kind={LayoutKind.vertical} resizes paddingTop={27} paddingBottom={35} spacingY={20} />
		<node name="now" height={104}>
			<Level label={panel.lb_lv1} info={panel.rich_info1} />
		</node>
		<node name="next" ref={panel.nd_next} height={104}>
			<Level label={panel.lb_lv2} info={panel.rich_info2} />
		</node>
	</Image>
);
