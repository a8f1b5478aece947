/*
 * Lays out the pointer of the guide: a frame around the highlighted area and a hand with rings at
 * its finger tip. The two are separate bound nodes, so other code can place each of them alone.
 */
import { Image } from "@/Components/Pieces/Image";
import { FINGER_TIP_OFFSET, HAND_OFFSET } from "@/Components/Pieces/PointingHand";
import { Animation } from "@/Engine/Animation/Animation";
import { Clip } from "@/Engine/Animation/Clip";
import { Widget } from "@/Engine/Layout/Widget";
import { asset } from "@/Engine/Prefab/references";

/**
 * Distance of the frame from the highlighted area, in design units. Negative, because the frame is larger than the
 * area.
 */
const EDGE = -13;

/**
 * The frame follows the size of place through its widget. With 150 units and an edge of -13 on
 * both sides, it becomes 176. Resize place and not the frame, because the widget sets the frame
 * again.
 */
export default (
	<node name="WinGuidePoint">
		<node name="HightLight" bind>
			<Animation clips={[asset(Clip, "Games/UI/highlight")]} playsOnLoad />
			<node name="place" width={150} height={150}>
				<Image name="frame" path="Guide/frame" sliced width={176} height={176}>
					<Widget top={EDGE} bottom={EDGE} left={EDGE} right={EDGE} />
				</Image>
				<Image name="sparkle_1" path="Guide/sparkle">
					<Widget top={-28} left={-28} />
				</Image>
				<Image name="sparkle_2" path="Guide/sparkle" scale={0.8}>
					<Widget bottom={-22} right={-22} />
				</Image>
			</node>
		</node>
		<node name="Finger" bind>
			<Animation clips={[asset(Clip, "Games/UI/point")]} playsOnLoad />
			<Image name="ring_1" path="Guide/ring" {...FINGER_TIP_OFFSET} />
			<Image name="ring_2" path="Guide/ring" {...FINGER_TIP_OFFSET} />
			<Image name="hand" path="Guide/hand" {...HAND_OFFSET} scale={1.05} />
		</node>
	</node>
);
