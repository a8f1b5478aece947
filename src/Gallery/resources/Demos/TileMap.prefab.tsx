/*
 * Shows a map of diamond tiles over a ground made of nine pictures. The two edit lines and the
 * check button call `Demo_Util_Map` through `demo`, and the component finds its boxes, drawing and
 * message label through `parts`.
 */
import { ColourButton } from "@/Components/Pieces/ColourButton";
import { EditLine } from "@/Components/Pieces/EditLine";
import { Image } from "@/Components/Pieces/Image";
import { BodyLabel } from "@/Components/Pieces/labels";
import { Widget } from "@/Components/Widget/Widget";
import { PrefabCall } from "@/Engine/Controls/PrefabCall";
import { TapButton } from "@/Engine/Controls/TapButton";
import { partsOf, ref } from "@/Engine/Prefab/references";
import { Shapes } from "@/Engine/Shapes/Shapes";
import { Demo_Util_Map } from "@/Gallery/Demos/Demo_Util_Map";
import { DemoFrame } from "@/Gallery/Demos/DemoFrame";

const demo = ref(Demo_Util_Map);
const parts = partsOf(Demo_Util_Map);

/**
 * One line of input for each size. Both call the same `EditorMap` when editing ends, so the
 * component has to read the values from the boxes.
 */
const BOXES = [
	{ text: "地图(w,h)", box: parts.EditBox_MapMaxSize },
	{ text: "方块(w,h)", box: parts.EditBox_TileMaxSize },
];

/**
 * The ground pictures fill a grid of three by three from the top left: part 6 gives x = 2 * 502 -
 * 502 = 502 and y = 602 - 602 = 0. The drawing comes after the ground, so that its lines lie on
 * top.
 */
export default (
	<node name="TileMap">
		<Widget top={0} bottom={0} left={0} right={0} />
		<node name="board">
			<Widget top={0} bottom={0} left={0} right={0} />
			<Demo_Util_Map ref={demo} parts={parts} />
			<node name="ground">
				{[1, 2, 3, 4, 5, 6, 7, 8, 9].map((part) => (
					<Image
						path={`Images/Map/Ground/${part}`}
						x={((part - 1) % 3) * 502 - 502}
						y={602 - Math.floor((part - 1) / 3) * 602}
					/>
				))}
			</node>
			<node name="drawing">
				<Widget left={0} bottom={0} />
				<Shapes ref={parts.Graphics} lineWidth={3} strokeColor={0x5b3018} />
			</node>
		</node>
		<DemoFrame title="菱形地图" hint="点格子查看坐标，修改尺寸重新生成" height={300} message={parts.Label_Message}>
			{BOXES.map(({ text, box }, row) => (
				<>
					<BodyLabel name="heading" text={text} x={-250} y={52 - row * 78} />
					<EditLine box={box} ended={[new PrefabCall(demo, "EditorMap")]} x={-60} y={52 - row * 78} />
				</>
			))}
			<ColourButton name="Button_check" text="检测" width={180} height={84} x={215} y={14}>
				<TapButton clicked={[new PrefabCall(demo, "OnCheck")]} />
			</ColourButton>
		</DemoFrame>
	</node>
);
