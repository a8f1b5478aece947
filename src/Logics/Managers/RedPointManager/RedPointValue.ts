/** Counter of one red point key, such as "BuildRed.5". */
export class RedPointValue {
	/**
	 * Count of this key and all keys below. Can become negative: if code sets the count to 0, later decreases of the keys
	 * below are still subtracted.
	 */
	value = 0;
	/** Counters directly below, by the last part of their keys. */
	readonly children = new Map<string, RedPointValue>();
}
