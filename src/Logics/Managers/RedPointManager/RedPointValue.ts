/** A counter in the tree of red points, with those below it by the next part of their keys. */
export class RedPointValue {
	/** Below 0 when it was set to less than its children had brought. */
	value = 0;
	readonly children = new Map<string, RedPointValue>();
}
