import { Image, type ImageAttributes } from "./Image";

/** There is something to see here. Belongs on the upper right corner of what it marks. */
export function RedPoint(image: ImageAttributes) {
	return <Image name="redPoint" path="Mark/red_point" {...image} />;
}
