import type { ClipRecord } from "../../src/Engine/Assets/Manifest";
import type { Art } from "../Kit";
import { clip, keys, scaleKeys } from "../UI/Effects/moves";
import { EMPTY_TOWN } from "./emptyTown";
import { NEW_TOWN } from "./newTown";
import { panelPicture } from "./Panel";

/** Movement with which the first page disappears to the left. */
const REMOVE_FIRST_PAGE = {
	x: keys([0, 0], [0.14, 24], [0.34, -240], [0.6, -860]),
	y: keys([0, 0], [0.14, 12], [0.6, 90]),
	angle: keys([0, 0], [0.14, -2], [0.6, 18]),
	opacity: keys([0, 255], [0.6, 255], [0.61, 0]),
};

const PAGES = [EMPTY_TOWN, NEW_TOWN];
const PANELS = PAGES.flat();

/**
 * Pictures of the opening cartoon, and clips that make its panels appear. The first clip of the second page also moves
 * the node "turning" away, which is a copy of the first page.
 */
export default {
	group: "Story",
	isNeverEnlarged: true,
	pictures: Object.fromEntries(PANELS.map((panel, index) => [`Images/Story/panel_${index + 1}`, panelPicture(panel)])),
	clips: Object.fromEntries(
		PANELS.map((_, index) => [
			`Games/Story/panel_${index + 1}`,
			panelClip(index < EMPTY_TOWN.length ? 1 : 2, index + 1),
		]),
	),
} satisfies Art;

function panelClip(page: number, panel: number): ClipRecord {
	const isFirst = page === 2 && panel === EMPTY_TOWN.length + 1;
	const start = isFirst ? 0.4 : 0;
	const move = {
		...scaleKeys([0, 0.92], [start, 0.92], [start + 0.5, 1]),
		opacity: keys([0, 0], [start, 0], [start + 0.5, 255]),
	};
	return clip(start + 0.7, { [`page_${page}/panel_${panel}`]: move, ...(isFirst && { turning: REMOVE_FIRST_PAGE }) });
}
