/*
 * Shows a curve whose control points are four handles. `Demo_Bezier` takes the node that holds the
 * handles, and `CurveBoard` receives both that node and the initially inactive `curve` node
 * through `board`.
 */
import { Widget } from "@/Components/Widget/Widget";
import { partsOf } from "@/Engine/Prefab/references";
import { CurveBoard } from "@/Gallery/Demos/CurveBoard";
import { Demo_Bezier } from "@/Gallery/Demos/Demo_Bezier";
import { DemoFrame, Handle } from "@/Gallery/Demos/DemoFrame";

const board = partsOf(CurveBoard);

/**
 * Start positions of the handles as x and y.
 */
const POINTS = [
	[-270, -250],
	[-180, 330],
	[170, 400],
	[260, -120],
];

export default (
	<node name="Curves">
		<Widget top={0} bottom={0} left={0} right={0} />
		<CurveBoard parts={board} />
		<node name="PointContainer" ref={board.points}>
			{POINTS.map(([x, y]) => (
				<Handle name="point" x={x} y={y} />
			))}
		</node>
		<node name="curve" ref={board.curve} active={false} scale={3}>
			<Demo_Bezier pointContainer={board.points} splitCount={24} />
		</node>
		<DemoFrame title="贝塞尔曲线" hint="拖动控制点，曲线随之改变" height={90} />
	</node>
);
