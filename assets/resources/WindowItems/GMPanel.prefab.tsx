/*
 * Lays out a window with a scrolling list of commands, a button that folds the panel away and a
 * close button. The row `CMDItem` has a description, an input box and a run button, and starts
 * inactive.
 */
import { ColourButton } from "@/Components/Pieces/ColourButton";
import { EditLine } from "@/Components/Pieces/EditLine";
import { BodyLabel } from "@/Components/Pieces/labels";
import { Panel } from "@/Components/Pieces/Panel";
import { SymbolButton } from "@/Components/Pieces/SymbolButton";
import { WindowFrame } from "@/Components/Pieces/WindowFrame";
import { ScrollArea } from "@/Engine/Controls/ScrollArea";
import { Layout, LayoutKind } from "@/Engine/Layout/Layout";
import { ref } from "@/Engine/Prefab/references";
import { Node } from "@/Engine/Scene/Node";
import { Mask } from "@/Engine/Shapes/Mask";

/**
 * Joins the scroll area to the node that it moves. That node has its anchor at the top and sits at
 * 415, half of the list height of 830, so it starts flush with the upper edge and grows downwards.
 */
const content = ref(Node);

/** Content of the panel with test commands. The component `GMPanel` finds the nodes by their names. */
export default (
	<WindowFrame name="BG" title="命令" close="" height={1040}>
		<node name="list" width={650} height={830} y={40}>
			<Mask />
			<ScrollArea content={content} />
			<node name="Content" ref={content} width={650} anchorY={1} y={415}>
				<Layout kind={LayoutKind.vertical} resizes spacingY={10} />
				<Panel name="CMDItem" width={640} height={88} active={false}>
					<BodyLabel name="Label" size={24} width={290} fit="wrap" align="left" x={-305} anchorX={0} />
					<EditLine name="EditBox" width={180} x={95} />
					<ColourButton name="Button" text="执行" width={116} height={66} x={250} />
				</Panel>
			</node>
		</node>
		<ColourButton name="Button_Destroy" colour="blue" text="收起面板" width={260} height={76} y={-442} />
		<SymbolButton name="Button_Close" symbol="close" x={341} y={502} />
	</WindowFrame>
);
