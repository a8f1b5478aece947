/**
 * Keys of events about item counts. `eItemChange` alone is sent after a change of the save data. `eItemChange` followed
 * by an item's id is sent for one item. The first argument of this event is true if labels must show the current count
 * immediately. Otherwise the second argument is the change of the count.
 */
export enum EnumItemEvent {
	eItemChange = "eItemChange_",
}
