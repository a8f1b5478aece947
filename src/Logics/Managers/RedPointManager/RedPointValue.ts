/** Counter of one red point key, such as "BuildRed.5". */
export class RedPointValue {
	/**
	 * Count of this key, including all keys below. Can become negative, because setting the count to 0 does not change
	 * the keys below.
	 */
	value = 0;
	/** Child counters by the last part of their keys, such as "Skill". */
	readonly children = new Map<string, RedPointValue>();
}
