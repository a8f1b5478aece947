/** Followed by an item's id: its count has changed, at once with whether to show it now, and the change. Alone: any count. */
export enum EnumItemEvent {
	eItemChange = "eItemChange_",
}
