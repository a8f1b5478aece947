import { ScrollView } from "@/Components/ScrollView/ScrollView";
import { Layout, LayoutKind } from "@/Engine/Layout/Layout";
import { Widget } from "@/Engine/Layout/Widget";
import { ref } from "@/Engine/Prefab/references";
import { Node } from "@/Engine/Scene/Node";
import { Mask } from "@/Engine/Shapes/Mask";

const WIDTH = 660;

/**
 * Scrollable list of the staff seats in a store or cave. `top` is the distance from the frame's upper edge, in design
 * units.
 */
export function StaffList({ top }: { top: number }) {
	const [view, rows] = [ref(Node), ref(Node)];
	return (
		<node name="List" bind width={WIDTH}>
			<Widget top={top} bottom={38} horizontalCenter={0} />
			<ScrollView content={rows} view={view} />
			<node name="view" ref={view} width={WIDTH}>
				<Widget top={0} bottom={0} horizontalCenter={0} />
				<Mask />
				<node name="content" ref={rows} width={WIDTH} anchorY={1}>
					<Widget top={0} horizontalCenter={0} />
					<Layout kind={LayoutKind.vertical} resizes spacingY={8} />
				</node>
			</node>
		</node>
	);
}
