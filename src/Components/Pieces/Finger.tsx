import { Animation } from "@/Engine/Animation/Animation";
import { Clip } from "@/Engine/Animation/Clip";
import { asset } from "@/Engine/Prefab/references";
import { Image } from "./Image";
import type { NodeAttributes } from "./NodeAttributes";

/** From a button's middle to where the finger tip touches it: a little below, so that its caption can be read. */
export const TOUCH = { x: 16, y: -20 };
/** The middle of the hand's picture then. */
export const HAND = { x: TOUCH.x + 30, y: TOUCH.y - 42 };

/** The guide's hand taps on the thing in whose middle its node stands. */
export function Finger(node: NodeAttributes) {
	return (
		<node name="finger" active={false} {...node}>
			<Image name="hand" path="Guide/hand" {...HAND}>
				<Animation clips={[asset(Clip, "Games/UI/finger")]} playsOnLoad />
			</Image>
		</node>
	);
}
