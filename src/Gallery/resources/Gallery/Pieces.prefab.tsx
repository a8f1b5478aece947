/*
 * Shows the smaller pieces together: count pills at the top, then a window with tabs, item cells,
 * meters, a slide bar and tick boxes. Everything is placed by hand with sample values, except the
 * row of cells, which is calculated from the list of qualities. Tabs and choices that exclude each
 * other share a node with a ToggleGroup.
 */
import { CountPill } from "@/Components/Pieces/CountPill";
import { ItemCell } from "@/Components/Pieces/ItemCell";
import { BodyLabel } from "@/Components/Pieces/labels";
import { Meter } from "@/Components/Pieces/Meter";
import { Panel } from "@/Components/Pieces/Panel";
import { SlideBar } from "@/Components/Pieces/SlideBar";
import { Tab, TickBox } from "@/Components/Pieces/toggles";
import { WindowFrame } from "@/Components/Pieces/WindowFrame";
import { ToggleGroup } from "@/Engine/Controls/ToggleGroup";

/**
 * One number gives a cell its frame, icon, count and place. Quality 2 takes item_icon_3, shows 2 *
 * 12 + 1 = 25 and stands at 2 * 101 - 252 = -50. Cells are 94 wide, so the step of 101 leaves gaps
 * of 7.
 */
const QUALITIES = [0, 1, 2, 3, 4, 5];

/**
 * The tabs and the round choices have separate nodes, each with its own ToggleGroup, so picking a
 * choice does not concern the tabs. The other tick boxes stand outside both nodes. The cells
 * "empty" and "shut" use the first two columns of the row above, -252 and -252 + 101 = -151. A
 * meter takes its fill and its text separately, so changing one does not change the other.
 */
export default (
	<node name="Pieces">
		<node name="top" y={620}>
			<CountPill icon="Icon/coin" count="36.8万" canAdd x={-230} />
			<CountPill icon="Icon/diamond" count="1280" canAdd />
			<CountPill icon="Images/CommonIcon/Item/item_icon_3" count="18/20" x={230} />
		</node>
		<WindowFrame title="成就" y={-30}>
			<node name="tabs" y={400}>
				<ToggleGroup />
				<Tab text="任务" isOn x={-220} />
				<Tab text="员工" x={-60} />
				<Tab text="商城" x={100} />
			</node>
			<Panel width={640} height={260} y={240}>
				{QUALITIES.map((quality) => (
					<ItemCell
						size={94}
						quality={quality}
						icon={`Images/CommonIcon/Item/item_icon_${quality + 1}`}
						count={`${quality * 12 + 1}`}
						x={quality * 101 - 252}
						y={60}
					/>
				))}
				<ItemCell size={94} quality="empty" x={-252} y={-60} />
				<ItemCell size={94} quality="shut" icon="Mark/lock" x={-151} y={-60} />
				<Panel look="band_2" width={330} height={44} x={110} y={-40}>
					<BodyLabel text="掌勺 · 小桃" />
				</Panel>
			</Panel>
			<Panel look="well" width={640} height={200} y={-10}>
				<Meter colour="blue" fill={0.58} text="5800/10000" x={-150} y={50} />
				<Meter colour="green" fill={0.3} text="7/10" x={150} y={50} />
				<Meter colour="gold" fill={1} width={560} height={34} text="100%" />
				<Meter colour="red" fill={0.05} x={-150} y={-50} />
				<Meter colour="orange" fill={0.95} x={150} y={-50} />
			</Panel>
			<SlideBar y={-180} width={420} />
			<TickBox isOn x={-240} y={-290} />
			<TickBox x={-170} y={-290} />
			<node name="choices" y={-290}>
				<ToggleGroup />
				<TickBox kind="choice" isOn x={-70} />
				<TickBox kind="choice" />
				<TickBox kind="choice" x={70} />
			</node>
			<TickBox kind="switch" isOn x={170} y={-290} />
			<TickBox kind="switch" x={270} y={-290} />
		</WindowFrame>
	</node>
);
