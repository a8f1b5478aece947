/*
 * Draws a staff page with two tabs above a panel of cards. Each entry of a fixed list goes through
 * Row, which turns its numbers into picture paths and texts, and the grid inside the masked list
 * places the resulting cards. The tabs share a ToggleGroup, and the first one starts on.
 */
import { Image } from "@/Components/Pieces/Image";
import { BodyLabel } from "@/Components/Pieces/labels";
import { PageFrame } from "@/Components/Pieces/PageFrame";
import { Panel } from "@/Components/Pieces/Panel";
import { RedPoint } from "@/Components/Pieces/RedPoint";
import { Tab } from "@/Components/Pieces/toggles";
import { WorkerCard } from "@/Components/Pieces/WorkerCard";
import { ToggleGroup } from "@/Engine/Controls/ToggleGroup";
import { Layout, LayoutKind } from "@/Engine/Layout/Layout";
import { Widget } from "@/Engine/Layout/Widget";
import { Mask } from "@/Engine/Shapes/Mask";

/**
 * The fields are told apart by position alone, so a new one must go into the list and into the
 * parameters of Row at the same place. Leaving out canRise counts as false.
 */
type Worker = [
	id: number,
	name: string,
	quality: number,
	level: number,
	building: string,
	points: number,
	canRise?: boolean,
];

/**
 * Nothing sorts the entries, so this order is the order of the cards: by falling quality, then by
 * level from high to low. Twelve cards in three columns make four rows, 4 * 244 + 3 * 12 = 1012
 * high, which is more than the 820 written for the list, and the Mask cuts off what goes beyond
 * it.
 */
const STAFF: Worker[] = [
	[14, "醉月娘", 4, 12, "酒馆", 18, true],
	[29, "九转翁", 4, 11, "炼丹室", 6],
	[10, "云朵儿", 3, 11, "", 24, true],
	[41, "寒光生", 3, 9, "铁匠铺", 12],
	[133, "阿浪", 2, 8, "盘龙岛", 30],
	[5, "老曲", 2, 7, "酒馆", 9],
	[22, "琉璃", 2, 6, "炼丹室", 15],
	[1, "阿福", 1, 4, "", 20],
	[35, "大柴", 1, 3, "铁匠铺", 8],
	[18, "青黛", 1, 3, "炼丹室", 11],
	[65, "草根", 1, 2, "", 4],
	[3, "铁牛", 1, 1, "酒馆", 2],
];

/**
 * Called directly by map, which also passes an index and the array; both are ignored. The id
 * selects two pictures: 14 gives worker_body_14 and item_icon_4014. An empty building selects the
 * idle mark and the text for a worker without a post.
 */
function Row([id, name, quality, level, building, points, canRise]: Worker) {
	// The arrow and the red point exist on every card and are merely inactive without canRise. The
	// comparison with true turns a missing value into a plain false.
	return (
		<WorkerCard
			name="row"
			quality={quality}
			worker={`Images/Worker/worker_body_${id}`}
			text={name}
			level={`Lv.${level}`}
			width={202}
			height={244}
			foot={36}
		>
			<node name="has" y={-96}>
				<Image name="buildstate" path={building ? "Mark/at_work" : "Mark/idle"} x={-76} />
				<BodyLabel name="build" text={building || "暂未入驻"} size={22} anchorX={0} x={-62} y={1} />
				<Image
					name="point"
					path={`Images/CommonIcon/Item/item_icon_${4000 + id}`}
					width={34}
					height={34}
					x={42}
					y={2}
				/>
				<BodyLabel name="pointcount" text={`${points}`} size={22} anchorX={0} x={60} y={1} />
			</node>
			<Image name="up" path="Mark/up" scale={1.1} x={72} y={89} active={canRise === true} />
			<RedPoint name="red" scale={1.2} x={88} y={108} active={canRise === true} />
		</WorkerCard>
	);
}

/**
 * A tab is placed by its middle: 115 is half of 230, so the first starts at 0 and ends at 230, and
 * the second, at 355, starts at 240. Three cards of 202, two gaps of 14 and the padding of 3 take
 * 637 of the list's 640.
 */
export default (
	<node name="WinWorker">
		<PageFrame>
			<node name="tabs" height={76}>
				<Widget top={40} left={44} />
				<ToggleGroup />
				<Tab name="has" bind text={{ text: "已拥有", size: 30 }} isOn width={230} height={76} x={115}>
					<RedPoint name="hasRed" scale={1.2} x={98} y={24} />
				</Tab>
				<Tab name="all" bind text={{ text: "可雇佣", size: 30 }} width={230} height={76} x={355}>
					<RedPoint name="allRed" scale={1.2} x={98} y={24} active={false} />
				</Tab>
			</node>
			<Panel name="sheet" width={664}>
				<Widget top={110} bottom={44} horizontalCenter={0} />
				<node name="list" bind width={640} height={820}>
					<Widget top={12} bottom={12} horizontalCenter={0} />
					<Mask />
					<Layout kind={LayoutKind.grid} columns={3} spacingX={14} spacingY={12} paddingLeft={3} />
					{STAFF.map(Row)}
				</node>
			</Panel>
		</PageFrame>
	</node>
);
