import type { Box } from "../Scene/Geometry";

export interface WebPage {
	/** Sets the position and size of the web page, in world coordinates. */
	place(box: Box): void;
	close(): void;
}

/** Shows web pages on top of the game. */
export interface WebPages {
	open(address: string): WebPage;
}
