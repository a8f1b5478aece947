import { Image } from "@/Components/Pieces/Image";
import { FlutterMessageInPosition } from "@/Logics/Managers/FlutterMessageManager/FlutterMessageInPosition";

/** Toast for a finished novice task. Needs no label, because the words are part of the picture. */
export default (
	<node name="NoviceTaskDoneTip">
		<FlutterMessageInPosition />
		<Image path="Guide/glow" scaleX={2} scaleY={0.9} />
		<Image path="Word/task_done" />
		<Image path="Guide/sparkle" x={-152} y={48} />
		<Image path="Guide/sparkle" x={168} y={34} scale={0.7} />
	</node>
);
