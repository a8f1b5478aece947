import { Animation } from "@/Engine/Animation/Animation";
import { Clip } from "@/Engine/Animation/Clip";
import { asset } from "@/Engine/Prefab/references";
import { Image } from "./Image";
import type { NodeAttributes } from "./NodeAttributes";

/** The guide's hand: its tip taps on the place of its node. */
export function Finger(node: NodeAttributes) {
	return (
		<node name="finger" active={false} {...node}>
			<Image name="hand" path="Guide/hand" x={38} y={-48}>
				<Animation clips={[asset(Clip, "Games/UI/finger")]} playsOnLoad />
			</Image>
		</node>
	);
}
