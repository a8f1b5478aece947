import type { EditBox } from "@/Engine/Controls/EditBox";
import type { Point } from "@/Engine/Scene/Geometry";

/** More would keep the page busy for long. */
const MOST_TILES = 6000;

/** "750|1334": x is the width, y the height. No numbers where none stand. */
export function sizeIn({ text }: EditBox): Point {
	const [x = Number.NaN, y = Number.NaN] = text.split("|").map((piece) => Number.parseInt(piece, 10));
	return { x, y };
}

/** The tile's size; none when the map would have far too many. */
export function drawableTile(tile: Point, map: Point): Point {
	const count = (map.x / tile.x) * (map.y / tile.y);
	return count <= MOST_TILES ? tile : { x: Number.NaN, y: Number.NaN };
}
