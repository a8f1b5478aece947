import { Image, type ImageAttributes } from "./Image";

/** Red point that draws the player's attention to a node. */
export function RedPoint(image: ImageAttributes) {
	return <Image name="redPoint" path="Mark/red_point" {...image} />;
}
