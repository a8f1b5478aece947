import { SliderFill } from "@/Components/Other/SliderFill";
import { Slider } from "@/Engine/Controls/Slider";
import { Sprite } from "@/Engine/Pictures/Sprite";
import { ref } from "@/Engine/Prefab/references";
import { Node } from "@/Engine/Scene/Node";
import { Image } from "./Image";
import type { NodeAttributes } from "./NodeAttributes";

interface SlideBarAttributes extends NodeAttributes {
	/** Position of the knob, from 0 to 1. */
	progress?: number;
	slider?: Slider;
}

/** Slider. The touch area is higher than the visible groove, so that a finger can hit it easily. */
export function SlideBar({ progress = 0.5, slider, width = 300, children, ...node }: SlideBarAttributes) {
	const handle = ref(Node);
	const fill = ref(Sprite);
	return (
		<node width={width} height={60} {...node}>
			<Slider ref={slider} handle={handle} progress={progress} />
			<SliderFill sprite={fill} />
			<Image name="groove" path="Bar/trough" sliced width={width} height={24} />
			<Image name="fill" path="Bar/gold" sliced width={width - 6} height={18} sprite={fill} />
			<Image name="handle" path="Bar/knob" ref={handle} />
			{children}
		</node>
	);
}
