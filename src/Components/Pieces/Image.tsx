import { Picture } from "@/Engine/Pictures/Picture";
import { Sprite } from "@/Engine/Pictures/Sprite";
import { asset } from "@/Engine/Prefab/references";
import type { NodeAttributes } from "./NodeAttributes";

export interface ImageAttributes extends NodeAttributes {
	/** See `picture`. None when code sets the picture. */
	path?: string;
	/** Its edges keep their size when it is stretched. */
	sliced?: boolean;
	sprite?: Sprite;
}

/** A picture, in its own size unless it is given another. */
export function Image({ path, sliced = false, sprite, children, ...node }: ImageAttributes) {
	const hasSize = node.width !== undefined || node.height !== undefined;
	return (
		<node {...node}>
			<Sprite ref={sprite} picture={path ? picture(path) : null} isSliced={sliced} takesPictureSize={!hasSize} />
			{children}
		</node>
	);
}

/** By its asset path, or by the part of it behind "Images/UI/". */
export function picture(path: string): Picture {
	return asset(Picture, /^(Images|Games)\//.test(path) ? path : `Images/UI/${path}`);
}

/** For the pictures within a piece: a path, or all that can be said of an image. */
export type ImageOrPath = string | ImageAttributes;

export function imageOf(image: ImageOrPath): ImageAttributes {
	return typeof image === "string" ? { path: image } : image;
}
