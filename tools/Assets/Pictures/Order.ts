/** A drawing to be made, and the pictures to be cut from it. */
export interface Order {
	/** The asset path, for errors. */
	name: string;
	svg: string;
	/** Pixels per design unit. */
	density: number;
	fontFiles: string[];
	pieces: Piece[];
}

export interface Piece {
	/** Where it goes. */
	file: string;
	/** Keep the clear margin. */
	whole: boolean;
	/** In design units; all of the drawing when missing. */
	part?: [left: number, top: number, width: number, height: number];
}

/** How an order ended; without a failure the pieces stand in their files. */
export interface Answer {
	failure?: string;
}
