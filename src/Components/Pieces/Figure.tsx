import { Animation } from "@/Engine/Animation/Animation";
import { Clip } from "@/Engine/Animation/Clip";
import type { Picture } from "@/Engine/Pictures/Picture";
import { Sprite } from "@/Engine/Pictures/Sprite";
import { asset } from "@/Engine/Prefab/references";
import type { NodeAttributes } from "./NodeAttributes";

interface FigureAttributes extends NodeAttributes {
	/** By their asset paths; the first one plays from the start. */
	clips: string[];
	player?: Animation;
	/** For clips that show no pictures of their own. */
	picture?: Picture;
	/** Where the feet stand in its pictures, in parts of their height. */
	feet?: number;
}

/** Somebody who moves: the clips play on the child "Figure". The feet stand on the node's own place. */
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
