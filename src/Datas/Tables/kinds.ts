/** Item and its count: `[2, 100]` means 100 gold. */
export type Amount = [itemId: number, count: number];

/** Position on the town map or offset from a position, in pixels. */
export type Pos = [x: number, y: number];

/** Values for the qualities 1 to 4. The index is the quality - 1. */
export type PerQuality<Value> = [Value, Value, Value, Value];

/** Smallest and largest value for a random draw. */
export type Bounds = [min: number, max: number];
