/*
 * Builds a page where the player marks cells on a map in perspective and searches a path. Tabs,
 * edit line and buttons call methods of `Demo_Util_AStar` through `demo`. In the other direction,
 * the component reaches the drawing, the four corner handles, the size box and the message label
 * through `parts`.
 */
import { ColourButton } from "@/Components/Pieces/ColourButton";
import { EditLine } from "@/Components/Pieces/EditLine";
import { BodyLabel } from "@/Components/Pieces/labels";
import { Tab } from "@/Components/Pieces/toggles";
import { Widget } from "@/Components/Widget/Widget";
import { PrefabCall } from "@/Engine/Controls/PrefabCall";
import { TapButton } from "@/Engine/Controls/TapButton";
import { ToggleGroup } from "@/Engine/Controls/ToggleGroup";
import { partsOf, ref } from "@/Engine/Prefab/references";
import { Shapes } from "@/Engine/Shapes/Shapes";
import { Demo_Util_AStar } from "@/Gallery/Demos/Demo_Util_AStar";
import { DemoFrame, Handle } from "@/Gallery/Demos/DemoFrame";

/**
 * Target of the `PrefabCall` objects below. They name methods as strings, so a new name for
 * `OnSelect`, `EditorMap`, `OnFind` or `OnClean` must be repeated here.
 */
const demo = ref(Demo_Util_AStar);
/**
 * Refs that the tree below fills. The component gets the same object, so a ref that is no longer
 * attached to a node leaves it without that part.
 */
const parts = partsOf(Demo_Util_AStar);

/** Marks that the player can set on the map. `state` is the number of the mark in `EnumGridState`. */
const CHOICES = [
	{ name: "toggle_begin", text: "开始点", state: "1" },
	{ name: "toggle_end", text: "结束点", state: "2" },
	{ name: "toggle_obstacles", text: "障碍点", state: "6" },
	{ name: "toggle_null", text: "路径点", state: "0" },
];

/**
 * The `drawing` node is pinned to the lower left corner of the board, so shapes are drawn from
 * there and not from the centre. The tabs share one `ToggleGroup`, start with the first one on,
 * and stand 162 apart, from -243 to 243.
 */
export default (
	<node name="PathSearch">
		<Widget top={0} bottom={0} left={0} right={0} />
		<node name="board">
			<Widget top={0} bottom={0} left={0} right={0} />
			<Demo_Util_AStar ref={demo} parts={parts} />
			<node name="drawing">
				<Widget left={0} bottom={0} />
				<Shapes ref={parts.Graphics} lineWidth={3} />
			</node>
		</node>
		<Handle name="Perspective_LeftUp" ref={parts.Node_Perspective_LeftUp} x={-230} y={480} />
		<Handle name="Perspective_RightUp" ref={parts.Node_Perspective_RightUp} x={230} y={480} />
		<Handle name="Perspective_LeftDown" ref={parts.Node_Perspective_LeftDown} x={-330} y={-280} />
		<Handle name="Perspective_RightDown" ref={parts.Node_Perspective_RightDown} x={330} y={-280} />
		<DemoFrame title="寻路" hint="点格子做标记，拖动四角改变视角" height={290} message={parts.Label_Message}>
			<node name="ToggleContainer_select" y={50}>
				<ToggleGroup />
				{CHOICES.map(({ name, text, state }, index) => (
					<Tab
						name={name}
						text={text}
						isOn={index === 0}
						x={index * 162 - 243}
						toggled={[new PrefabCall(demo, "OnSelect", state)]}
					/>
				))}
			</node>
			<BodyLabel name="heading" text="方块(w,h)" x={-250} y={-48} />
			<EditLine
				box={parts.EditBox_TileMaxSize}
				ended={[new PrefabCall(demo, "EditorMap")]}
				width={170}
				x={-90}
				y={-48}
			/>
			<ColourButton name="Button_find" text="寻路" width={150} height={76} x={90} y={-48}>
				<TapButton clicked={[new PrefabCall(demo, "OnFind")]} />
			</ColourButton>
			<ColourButton name="Button_clear" colour="blue" text="清空" width={150} height={76} x={255} y={-48}>
				<TapButton clicked={[new PrefabCall(demo, "OnClean")]} />
			</ColourButton>
		</DemoFrame>
	</node>
);
