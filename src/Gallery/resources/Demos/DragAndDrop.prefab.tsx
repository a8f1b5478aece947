/*
 * Builds a window with two drag exercises: eight slots that exchange their items, and five loose
 * icons to put into two boxes. A slot carries `DragDrop`, which is told to move the inner picture.
 * A loose icon carries only `Drag`, and a box only `Drop`.
 */
import { Drag } from "@/Components/DragDrop/Drag";
import { DragDrop } from "@/Components/DragDrop/DragDrop";
import { Drop } from "@/Components/DragDrop/Drop";
import { Heading } from "@/Components/Pieces/Heading";
import { Image } from "@/Components/Pieces/Image";
import { TextLabel } from "@/Components/Pieces/labels";
import { Panel } from "@/Components/Pieces/Panel";
import { WindowFrame } from "@/Components/Pieces/WindowFrame";
import { ref } from "@/Engine/Prefab/references";
import { Node } from "@/Engine/Scene/Node";

const good = (id: number) => `Images/CommonIcon/Good/good_icon_${id}`;
const GOODS = [111, 121, 131, 141, 211, 221, 231, 241];
const TOOLS = [311, 321, 331, 341, 411];

/** Slot with an item. The player can exchange this item with the item of another slot. */
function Slot({ id, ...place }: { id: number; x: number; y: number }) {
	// Created inside the function, so that each slot links `DragDrop` to its own picture. A ref at
	// module level would be shared by all slots.
	const item = ref(Node);
	return (
		<Image name="slot" path="Cell/empty" sliced width={136} height={136} {...place}>
			<DragDrop dragItem={item} />
			<Image name="item" ref={item} path={good(id)} width={96} height={96} />
		</Image>
	);
}

/**
 * Slots stand in two rows of four, 152 apart: index 5 gives x = 1 * 152 - 228 = -76 and y = 184.
 */
export default (
	<node name="DragAndDrop">
		<WindowFrame title="拖拽" close="" height={1120}>
			<Heading text="交换位置" y={465} />
			<Panel look="well" width={640} height={330} y={260} />
			{GOODS.map((id, index) => (
				<Slot id={id} x={(index % 4) * 152 - 228} y={index < 4 ? 336 : 184} />
			))}
			<Heading text="放进箱子" y={40} />
			{[-165, 165].map((x) => (
				<Panel name="box" look="paper_dark" width={310} height={230} x={x} y={-110}>
					<Drop />
					<Image name="chest" path="Images/Box/open_box_icon_1" opacity={90} />
				</Panel>
			))}
			{TOOLS.map((id, index) => (
				<Image name="thing" path={good(id)} width={96} height={96} x={index * 122 - 244} y={-330}>
					<Drag />
				</Image>
			))}
			<TextLabel text="按住图标拖动；放在别处会自己回来" size={24} y={-440} />
		</WindowFrame>
	</node>
);
