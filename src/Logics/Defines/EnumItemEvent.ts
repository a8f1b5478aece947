/**
 * Keys of events about item counts. `eItemChange` alone is sent after each change of the save data. `eItemChange`
 * followed by an item's id is sent for this item: the first argument is true if all labels must show the current count.
 * Otherwise the second argument is the change of the count.
 */
export enum EnumItemEvent {
	eItemChange = "eItemChange_",
}
