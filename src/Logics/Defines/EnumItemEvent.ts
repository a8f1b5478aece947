/**
 * Event keys for changed item counts. `eItemChange` alone is sent after any change. `eItemChange` followed by an item's
 * id is sent for this item only. Its first argument is true if labels must show the new count immediately, its second
 * argument is the change of the count.
 */
export enum EnumItemEvent {
	eItemChange = "eItemChange_",
}
