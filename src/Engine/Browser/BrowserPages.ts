import type { WebPage, WebPages } from "../Platform/WebPages";
import type { WorldOnPage } from "./WorldOnPage";

/** A frame over the game's picture. What it shows can't lead the game's own page away. */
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
				frame.style.cssText = `position: fixed; left: ${x}px; top: ${y}px; width: ${width}px; height: ${height}px;
					border: none; background: white; opacity: 0.999`; // beside an opaque frame some browsers cut a hole into the game
			},
			close: () => frame.remove(),
		};
	}
}
