/** Search for a path between two points of a tile map: `new Util_AStar.RectFinder.Finder(map).Find(from, to)`. */
export { ABS_AStarTileComponent } from "./ABS_AStarTileComponent";
export { ABS_Finder } from "./ABS_Finder";
export { EnumGridState } from "./EnumGridState";
export * as RectFinder from "./RectFinder";
