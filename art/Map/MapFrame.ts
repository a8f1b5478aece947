import type { Point } from "./Polyline";

/**
 * Size of the town map, in design units. The map position 0,0 is on the left edge, `below` units above the lower edge.
 * y points upwards.
 */
export const MAP = { width: 1500, above: 1240, below: 560 };

export const MAP_HEIGHT = MAP.above + MAP.below;

/**
 * Scale at which the map shows the pictures of buildings, heroes and monsters. Must equal `map_scale` in the game's
 * settings.
 */
export const PICTURE_SCALE = 0.7;

/** Converts a map position to a position in the ground picture. The picture's upper left corner is 0,0. */
export const toPicture = ([x, y]: Point): Point => [x, MAP.above - y];
