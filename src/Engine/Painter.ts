import type { Picture } from "./Pictures/Picture";
import type { Piece } from "./Pictures/piecesOf";
import type { Point } from "./Scene/Geometry";
import type { Shape } from "./Shapes/Shape";
import type { TextStyle } from "./Text/TextBlock";

export interface Tint {
	/** In place of the node's colour. */
	color?: number;
	isGray?: boolean;
}

/** Takes what a component shows. All places are in the node's own space: from its anchor point, x to the right, y up. */
export interface Painter {
	picture(picture: Picture, pieces: readonly Piece[], tint?: Tint): void;
	/** Characters on one line; `place` is their left end, half-way up the line. */
	text(characters: string, style: TextStyle, place: Point): void;
	shape(shape: Shape): void;
}
