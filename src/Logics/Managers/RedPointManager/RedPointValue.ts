/** Counter of one red point key, such as "BuildRed.5". */
export class RedPointValue {
	/**
	 * Count of this key and all keys below. Becomes negative if code sets the count to 0 and then lowers the count of a
	 * key below.
	 */
	value = 0;
	/** Child counters by the last part of their keys, such as "Skill". */
	readonly children = new Map<string, RedPointValue>();
}
