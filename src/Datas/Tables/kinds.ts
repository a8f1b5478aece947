/** An item and how much of it: `[2, 100]` is 100 gold. */
export type Amount = [itemId: number, count: number];

/** A point or an offset on the town map, in pixels. */
export type Pos = [x: number, y: number];

/** One value for each quality from 1 to 4, read at quality - 1. */
export type PerQuality<Value> = [Value, Value, Value, Value];

/** The smallest and the largest value that may be drawn. */
export type Bounds = [min: number, max: number];
