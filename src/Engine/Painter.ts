import type { Picture } from "./Pictures/Picture";
import type { Piece } from "./Pictures/piecesOf";
import type { Point } from "./Scene/Geometry";
import type { Shape } from "./Shapes/Shape";
import type { TextStyle } from "./Text/TextBlock";

export interface Tint {
	/** Colour that replaces the node's own colour. */
	color?: number;
	isGray?: boolean;
}

/**
 * Paints the pictures, texts and shapes of a component. Positions are measured from the node's anchor point. x points
 * right and y points up.
 */
export interface Painter {
	picture(picture: Picture, pieces: readonly Piece[], tint?: Tint): void;
	/** Paints characters in a single line. `place` is the left end of the line, at half the line's height. */
	text(characters: string, style: TextStyle, place: Point): void;
	shape(shape: Shape): void;
}
