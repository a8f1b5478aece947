import type { Point } from "./Polyline";

/**
 * The town map in map pixels, y up. Positions count from the map layer's origin, which lies on the ground's left edge,
 * `below` pixels above its lower edge. A view at scroll offset (0, 0) shows the upper left corner.
 */
export const MAP = { width: 1500, above: 1240, below: 560 };

export const MAP_HEIGHT = MAP.above + MAP.below;

/** Building signs, heroes and monsters are drawn at this share of their pictures' size (`map_scale` of the game's settings). */
export const SIGN_SCALE = 0.7;

/** From a map position to pixels of the ground picture, which count from its upper left corner. */
export const toPicture = ([x, y]: Point): Point => [x, MAP.above - y];
