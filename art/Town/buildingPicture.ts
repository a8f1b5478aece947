import { type Picture, place } from "../Kit";
import { BUILDING_PICTURE } from "../Map/BuildingColumns";

/** Scale of the drawing in a building's picture. The picture is large, because the map shows it at 0.7 of its size. */
const SCALE = 1.5;

export function buildingPicture(draw: () => string): Picture {
	const { width, height, foot } = BUILDING_PICTURE;
	return { size: [width, height], origin: [width / 2, height - foot], draw: () => place(draw(), { scale: SCALE }) };
}
