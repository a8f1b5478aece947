/**
 * Keys of events about item counts. `eItemChange` alone is sent after each change of the save data. `eItemChange`
 * followed by an item's id is sent for this item, with two arguments: false and the change of the count. If labels must
 * show the current count immediately, the only argument is true.
 */
export enum EnumItemEvent {
	eItemChange = "eItemChange_",
}
