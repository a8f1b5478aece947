import { MAP, MAP_HEIGHT } from "./MapFrame";

const COLUMNS = 3;
const ROWS = 3;
/** Tiles overlap a little, so that no gap shows between them at any zoom. */
const OVERLAP = 2;

/** The pieces of the ground picture; `left` and `top` count from its upper left corner, `x` and `y` are the map position of their lower left one. */
export const GROUND_TILES = Array.from({ length: COLUMNS * ROWS }, (_, i) => {
	const [left, top] = [(i % COLUMNS) * (MAP.width / COLUMNS), Math.floor(i / COLUMNS) * (MAP_HEIGHT / ROWS)];
	const [width, height] = [MAP.width / COLUMNS + OVERLAP, MAP_HEIGHT / ROWS + OVERLAP];
	return { picture: `Images/Map/Ground/${i + 1}`, left, top, width, height, x: left, y: MAP.above - top - height };
});
