/*
 * Shows a perspective mapping that is controlled by four corner handles. `Demo` gets the handles
 * and the `Shapes` through `parts`. The handles are inside the `drawing` node, so their positions
 * count from the lower left corner, as the shapes do.
 */
import { Widget } from "@/Components/Widget/Widget";
import { partsOf } from "@/Engine/Prefab/references";
import { Shapes } from "@/Engine/Shapes/Shapes";
import { Demo } from "@/Gallery/Demos/Demo";
import { DemoFrame, Handle } from "@/Gallery/Demos/DemoFrame";

const parts = partsOf(Demo);

export default (
	<node name="Perspective">
		<Widget top={0} bottom={0} left={0} right={0} />
		<Demo parts={parts} />
		<DemoFrame title="透视" hint="拖动四角：绿色的屏幕映射为红色的四边形" height={90} />
		<node name="drawing">
			<Widget left={0} bottom={0} />
			<Shapes ref={parts.Graphics} lineWidth={8} />
			<Handle name="LeftUp" ref={parts.LeftUp} x={210} y={1020} />
			<Handle name="RightUp" ref={parts.RightUp} x={540} y={1020} />
			<Handle name="LeftDown" ref={parts.LeftDown} x={90} y={330} />
			<Handle name="RightDown" ref={parts.RightDown} x={660} y={330} />
		</node>
	</node>
);
