import { Animation } from "@/Engine/Animation/Animation";
import { Clip } from "@/Engine/Animation/Clip";
import { asset } from "@/Engine/Prefab/references";
import { Image } from "./Image";
import type { NodeAttributes } from "./NodeAttributes";

/** Offset from the centre of a button to the tip of the pointing finger. Keeps the caption of the button visible. */
export const FINGER_TIP_OFFSET = { x: 16, y: -20 };
/** Offset from the centre of a button to the centre of the hand's picture. */
export const HAND_OFFSET = { x: FINGER_TIP_OFFSET.x + 30, y: FINGER_TIP_OFFSET.y - 42 };

/** Pointing hand that shows the player where to tap. Place the node in the centre of the button. */
export function PointingHand(node: NodeAttributes) {
	return (
		<node name="finger" active={false} {...node}>
			<Image name="hand" path="Guide/hand" {...HAND_OFFSET}>
				<Animation clips={[asset(Clip, "Games/UI/finger")]} playsOnLoad />
			</Image>
		</node>
	);
}
