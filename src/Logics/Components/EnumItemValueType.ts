/** Ways to show the count of an item. */
export enum EnumItemValueType {
	/** The count alone, such as "500". */
	value = 1,
	/** Count and maximum on a progress bar, such as "18/20". */
	progress = 2,
	/** Count and maximum without a bar, such as "18/20". */
	percent = 3,
}
