/**
 * Maps that are divided into rectangular or diamond-shaped tiles. Example: `new Util_Map.RectMap.Map(300, 200, 100,
 * 100)` has 3 × 2 tiles.
 */
export { ABS_Map } from "./ABS_Map";
export { ABS_Tile, TileComponent } from "./ABS_Tile";
export * as DiamondMap from "./DiamondMap";
export * as RectMap from "./RectMap";
