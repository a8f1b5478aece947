import { Picture } from "@/Engine/Pictures/Picture";
import { Sprite } from "@/Engine/Pictures/Sprite";
import { asset } from "@/Engine/Prefab/references";
import type { NodeAttributes } from "./NodeAttributes";

export interface ImageAttributes extends NodeAttributes {
	/** Path of the picture, see the function `picture`. Undefined if the picture is set later. */
	path?: string;
	/** True if the edges of the picture keep their thickness when the picture is stretched. */
	sliced?: boolean;
	sprite?: Sprite;
}

/** Node with a picture. The node has the size of the picture unless `width` or `height` is given. */
export function Image({ path, sliced = false, sprite, children, ...node }: ImageAttributes) {
	const hasSize = node.width !== undefined || node.height !== undefined;
	return (
		<node {...node}>
			<Sprite ref={sprite} picture={path ? picture(path) : null} isSliced={sliced} takesPictureSize={!hasSize} />
			{children}
		</node>
	);
}

/** Returns the picture at an asset path. The beginning "Images/UI/" can be left out. */
export function picture(path: string): Picture {
	return asset(Picture, /^(Images|Games)\//.test(path) ? path : `Images/UI/${path}`);
}

/** Picture inside a larger piece: only its path, or all attributes of an `Image`. */
export type ImageOrPath = string | ImageAttributes;

export function imageOf(image: ImageOrPath): ImageAttributes {
	return typeof image === "string" ? { path: image } : image;
}
