/** Drawing to render, and the pictures to cut out of it. */
export interface Order {
	/** Path of a picture in this drawing, for error messages. */
	name: string;
	svg: string;
	/** Pixels per design unit. */
	density: number;
	fontFiles: string[];
	pieces: Piece[];
}

export interface Piece {
	/** Path of the file to write. */
	file: string;
	/** True if the picture keeps its transparent margin. */
	whole: boolean;
	/** Area of the drawing, in design units. The whole drawing if missing. */
	part?: [left: number, top: number, width: number, height: number];
}

/** Result of an order. If there is no failure, the files of all pieces are written. */
export interface Answer {
	failure?: string;
}
