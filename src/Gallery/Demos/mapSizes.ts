import type { EditBox } from "@/Engine/Controls/EditBox";
import type { Point } from "@/Engine/Scene/Geometry";

/** Largest number of tiles on a map. With more tiles, the page would not react for a long time. */
const MAX_TILES = 6000;

/** Reads a width and height, such as "750|1334", from an edit box. Missing or invalid numbers become NaN. */
export function parseSize({ text }: EditBox): Point {
	const [x = Number.NaN, y = Number.NaN] = text.split("|").map((piece) => Number.parseInt(piece, 10));
	return { x, y };
}

/** Returns the tile size. Returns NaN for both numbers if the map would have more than `MAX_TILES` tiles. */
export function limitTileSize(tile: Point, map: Point): Point {
	const count = (map.x / tile.x) * (map.y / tile.y);
	return count <= MAX_TILES ? tile : { x: Number.NaN, y: Number.NaN };
}
