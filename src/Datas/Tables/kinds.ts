/** Item and its count: `[2, 100]` means 100 gold. */
export type Amount = [itemId: number, count: number];

/** Position or offset, in design units. */
export type Pos = [x: number, y: number];

/** Values for the qualities 1 to 4. The index is the quality - 1. */
export type PerQuality<Value> = [Value, Value, Value, Value];

/** Smallest and largest value of a random number. */
export type Bounds = [min: number, max: number];
