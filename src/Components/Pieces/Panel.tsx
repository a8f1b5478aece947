import { Image, type ImageAttributes } from "./Image";

interface PanelAttributes extends Omit<ImageAttributes, "path" | "sliced"> {
	/** `band_0` to `band_5` are strips behind a row's name, by quality. Planks carry light words. */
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

/** A sheet of parchment, or something like it, under a part of a window. */
export function Panel({ look = "paper", ...image }: PanelAttributes) {
	return <Image path={`Window/${look}`} sliced {...image} />;
}
