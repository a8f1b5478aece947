import { Image, type ImageAttributes } from "./Image";

interface PanelAttributes extends Omit<ImageAttributes, "path" | "sliced"> {
	/**
	 * Kind of background. `band_0` to `band_5` have the colours of the qualities 0 to 5. Text on a plank must be light.
	 */
	look?:
		| "plank"
		| "plank_done"
		| "poster"
		| "paper"
		| "paper_dark"
		| "well"
		| "veil"
		| "shade"
		| "picture_frame"
		| `band_${number}`;
}

/** Background for a part of a window, such as a sheet of parchment. */
export function Panel({ look = "paper", ...image }: PanelAttributes) {
	return <Image path={`Window/${look}`} sliced {...image} />;
}
