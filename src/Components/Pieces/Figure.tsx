import { Animation } from "@/Engine/Animation/Animation";
import { Clip } from "@/Engine/Animation/Clip";
import type { Picture } from "@/Engine/Pictures/Picture";
import { Sprite } from "@/Engine/Pictures/Sprite";
import { asset } from "@/Engine/Prefab/references";
import type { NodeAttributes } from "./NodeAttributes";

interface FigureAttributes extends NodeAttributes {
	/** Asset paths of the animation clips. The first clip plays immediately. */
	clips: string[];
	player?: Animation;
	/** Picture for clips that show no pictures of their own. */
	picture?: Picture;
	/** Height at which the feet stand in the pictures, as a fraction of the picture height. */
	feet?: number;
}

/** Animated character. The feet stand at the position of the node. */
export function Figure({ clips, player, picture, feet = 0.2, children, ...node }: FigureAttributes) {
	return (
		<node {...node}>
			<Animation ref={player} clips={clips.map((path) => asset(Clip, path))} playsOnLoad />
			<node name="Figure" anchorY={feet}>
				<Sprite picture={picture} takesPictureSize />
			</node>
			{children}
		</node>
	);
}
