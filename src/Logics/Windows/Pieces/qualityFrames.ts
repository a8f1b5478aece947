import { picture } from "@/Components/Pieces/Image";
import type { Picture } from "@/Engine/Pictures/Picture";

const QUALITIES = [1, 2, 3, 4];

/** Returns the pictures of the qualities "1" to "4" as attributes for a `StateSpriteFrame`. */
export function qualityFrames(path: (quality: number) => string): { arr_name: string[]; arr_frame: Picture[] } {
	return { arr_name: QUALITIES.map(String), arr_frame: QUALITIES.map((quality) => picture(path(quality))) };
}
