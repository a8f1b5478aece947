import { Image } from "@/Components/Pieces/Image";
import type { NodeAttributes } from "@/Components/Pieces/NodeAttributes";
import { Animation } from "@/Engine/Animation/Animation";
import { Clip } from "@/Engine/Animation/Clip";
import { asset } from "@/Engine/Prefab/references";

/** Fireworks in the order in which the animation clip starts them. */
const FIREWORKS: [picture: string, x: number, y: number, scale: number][] = [
	["red_4", -260, 410, 1.6],
	["blue_4", 266, 350, 1.7],
	["blue_3", -288, -150, 1.3],
	["red_3", 286, -210, 1.4],
];

/** Fireworks for the background of a window that celebrates something. */
export function Fireworks(node: NodeAttributes) {
	return (
		<node name="lihua" bind {...node}>
			<Animation clips={[asset(Clip, "Games/UI/fireworks")]} playsOnLoad />
			{FIREWORKS.map(([picture, x, y, scale], index) => (
				<Image name={`firework_${index + 1}`} path={`Effect/firework_${picture}`} x={x} y={y} scale={scale} />
			))}
		</node>
	);
}
