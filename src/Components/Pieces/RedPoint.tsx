import { Image, type ImageAttributes } from "./Image";

/** Red point that tells the player to look here. Belongs on the upper right corner of the marked node. */
export function RedPoint(image: ImageAttributes) {
	return <Image name="redPoint" path="Mark/red_point" {...image} />;
}
