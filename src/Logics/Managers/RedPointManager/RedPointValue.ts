/** Counter of one red point key, such as "BuildRed.5". */
export class RedPointValue {
	/** Count of this key and all keys below. Can become negative if code has set it to 0 directly. */
	value = 0;
	/** Child counters by the last part of their keys, such as "Skill". */
	readonly children = new Map<string, RedPointValue>();
}
