/*
 * Lays out a level label, an experience meter and a reset button in one line. The meter fills two
 * references, and `ProgressAnim` inside it gets the same two.
 */
import { ColourButton } from "@/Components/Pieces/ColourButton";
import { BodyLabel } from "@/Components/Pieces/labels";
import { Meter } from "@/Components/Pieces/Meter";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { Sprite } from "@/Engine/Pictures/Sprite";
import { ref } from "@/Engine/Prefab/references";
import { Label } from "@/Engine/Text/Label";
import { ProgressAnim } from "@/Logics/Components/ProgressAnim";

/** Level and experience of a worker, with the button that resets the worker. */
export function WorkerLevel(node: NodeAttributes) {
	// Picture of the meter's bar, shared by `Meter` and `ProgressAnim`.
	const bar = ref(Sprite);
	// Text on the meter. Without it, `ProgressAnim` would have no label for the value.
	const words = ref(Label);
	return (
		<node name="top" bind {...node}>
			<BodyLabel name="Lv" bind size={32} anchorX={0} x={-318} />
			<Meter
				name="progress"
				bind
				colour="blue"
				bar={{ name: "expbar", bind: true, sprite: bar }}
				text={{ name: "exp", bind: true, label: words, size: 22 }}
				width={344}
				height={34}
				x={-36}
			>
				<ProgressAnim bar={bar} lb_val={words} />
			</Meter>
			<ColourButton name="reset" bind colour="blue" text={{ text: "重置", size: 27 }} width={140} height={72} x={248} />
		</node>
	);
}
