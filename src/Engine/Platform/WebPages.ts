import type { Box } from "../Scene/Geometry";

export interface WebPage {
	/** Where it lies in the world. */
	place(box: Box): void;
	close(): void;
}

/** Shows pages of the web above the game. */
export interface WebPages {
	open(address: string): WebPage;
}
