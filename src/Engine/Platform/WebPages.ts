import type { Box } from "../Scene/Geometry";

export interface WebPage {
	/** Moves the web page to this box in world coordinates. */
	place(box: Box): void;
	close(): void;
}

/** Shows web pages on top of the game. */
export interface WebPages {
	open(address: string): WebPage;
}
