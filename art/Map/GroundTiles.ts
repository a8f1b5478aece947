import { MAP, MAP_HEIGHT } from "./MapFrame";

const COLUMNS = 3;
const ROWS = 3;
/** Overlap of neighbouring tiles, in design units. Prevents gaps between the tiles. */
const OVERLAP = 2;

/**
 * Tiles of the ground picture. `left` and `top` are measured from the upper left corner of the whole picture. `x` and
 * `y` are the map position of the tile's lower left corner.
 */
export const GROUND_TILES = Array.from({ length: COLUMNS * ROWS }, (_, i) => {
	const [left, top] = [(i % COLUMNS) * (MAP.width / COLUMNS), Math.floor(i / COLUMNS) * (MAP_HEIGHT / ROWS)];
	const [width, height] = [MAP.width / COLUMNS + OVERLAP, MAP_HEIGHT / ROWS + OVERLAP];
	return { picture: `Images/Map/Ground/${i + 1}`, left, top, width, height, x: left, y: MAP.above - top - height };
});
