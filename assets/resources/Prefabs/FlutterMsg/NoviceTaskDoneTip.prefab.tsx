import { Image } from "@/Components/Pieces/Image";
import { FlutterMessageInPosition } from "@/Logics/Managers/FlutterMessageManager/FlutterMessageInPosition";

/** A ribbon that says so itself. */
export default (
	<node name="NoviceTaskDoneTip">
		<FlutterMessageInPosition />
		<Image path="Guide/glow" scaleX={2} scaleY={0.9} />
		<Image path="Word/task_done" />
		<Image path="Guide/sparkle" x={-152} y={48} />
		<Image path="Guide/sparkle" x={168} y={34} scale={0.7} />
	</node>
);
