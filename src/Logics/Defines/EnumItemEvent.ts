/**
 * Names of events about item counts. `eItemChange` reports any change of the save data. `eItemChange` followed by an
 * item's id reports a change of this item. Its arguments are `isForced` (labels must show the current count) and the
 * change of the count.
 */
export enum EnumItemEvent {
	eItemChange = "eItemChange_",
}
