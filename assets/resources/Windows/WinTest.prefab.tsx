/*
 * Lays out a test window with a scrolling list and two buttons that add or remove a car. The list
 * node clips and scrolls, while the bound Container inside it holds the rows and grows with them.
 */
import { CloseArea } from "@/Components/Pieces/CloseArea";
import { ColourButton } from "@/Components/Pieces/ColourButton";
import { Panel } from "@/Components/Pieces/Panel";
import { WindowFrame } from "@/Components/Pieces/WindowFrame";
import { WindowCommonAction } from "@/Core/BaseFrameWork/UI/Window/WindowCommonAction";
import { ScrollArea } from "@/Engine/Controls/ScrollArea";
import { Layout, LayoutKind } from "@/Engine/Layout/Layout";
import { ref } from "@/Engine/Prefab/references";
import { Node } from "@/Engine/Scene/Node";
import { Mask } from "@/Engine/Shapes/Mask";

/**
 * Connects ScrollArea to the Container, which comes after it in the tree.
 */
const rows = ref(Node);

/**
 * The Container is anchored at its top and placed at y 280, half of the list's 560, so the first
 * row starts at the upper edge of the mask.
 */
export default (
	<node name="WinTest">
		<WindowCommonAction />
		<CloseArea />
		<WindowFrame title="测试" close="" width={680} height={820}>
			<Panel look="well" width={620} height={580} y={50} />
			<node name="list" width={600} height={560} y={50}>
				<Mask />
				<ScrollArea content={rows} />
				<node name="Container" ref={rows} bind width={600} anchorY={1} y={280}>
					<Layout kind={LayoutKind.vertical} resizes spacingY={10} />
				</node>
			</node>
			<ColourButton name="AddCar" bind text="加车" width={280} height={84} x={-155} y={-320} />
			<ColourButton name="ReduceCar" bind colour="blue" text="减车" width={280} height={84} x={155} y={-320} />
		</WindowFrame>
	</node>
);
