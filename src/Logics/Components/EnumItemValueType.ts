/** How the count of an item is shown. */
export enum EnumItemValueType {
	/** "12.3万" */
	value = 1,
	/** "18/20" over a bar. */
	progress = 2,
	/** "18/20" */
	percent = 3,
}
