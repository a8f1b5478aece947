import { type Picture, place } from "../Kit";
import { BUILDING_PICTURE } from "../Map/Signs";

/** Buildings are drawn in small units; their pictures are this much larger, since the map shows them at 0.7 of their size. */
const SCALE = 1.5;

export function buildingPicture(draw: () => string): Picture {
	const { width, height, foot } = BUILDING_PICTURE;
	return { size: [width, height], origin: [width / 2, height - foot], draw: () => place(draw(), { scale: SCALE }) };
}
