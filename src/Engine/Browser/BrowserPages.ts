import type { WebPage, WebPages } from "../Platform/WebPages";
import type { WorldOnPage } from "./WorldOnPage";

/**
 * Shows web pages in sandboxed frames on top of the game. The sandbox prevents a web page from replacing the game's own
 * page.
 */
export class BrowserPages implements WebPages {
	constructor(private readonly world: WorldOnPage) {}

	open(address: string): WebPage {
		const frame = document.createElement("iframe");
		frame.setAttribute("sandbox", "allow-scripts allow-same-origin allow-forms allow-popups");
		frame.src = address;
		document.body.append(frame);
		return {
			place: (box) => {
				const { x, y, width, height } = this.world.boxOnPage(box);
				// In some browsers, a fully opaque frame would leave a hole in the game's picture.
				frame.style.cssText = `position: fixed; left: ${x}px; top: ${y}px; width: ${width}px; height: ${height}px;
					border: none; background: white; opacity: 0.999`;
			},
			close: () => frame.remove(),
		};
	}
}
