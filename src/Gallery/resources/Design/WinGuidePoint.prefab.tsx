/*
 * Points a ring and a hand at one spot on the screen, with a frame around it.
 */
import { Image } from "@/Components/Pieces/Image";

/** On the bell of the bar below. */
const [X, Y, SIZE] = [0, -580, 150];

/**
 * The frame is 150 + 26 = 176 wide, which leaves 13 free on each side.
 */
export default (
	<node name="WinGuidePoint">
		<node name="HightLight" bind x={X} y={Y}>
			<Image name="frame" path="Guide/frame" sliced width={SIZE + 26} height={SIZE + 26} />
		</node>
		<node name="Finger" bind x={X + 8} y={Y + 6}>
			<Image name="ring" path="Guide/ring" scale={0.62} />
			<Image name="hand" path="Guide/hand" scale={1.05} />
		</node>
	</node>
);
