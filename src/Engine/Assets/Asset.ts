/**
 * Object that was loaded from a bundle by its path. As long as an asset stays loaded, all callers get the same object.
 */
export abstract class Asset {
	constructor(
		/** Path inside the bundle, without the file ending. Example: "Images/CommonIcon/Item/item_icon_1". */
		readonly path: string,
	) {}

	/** Last part of the path. */
	get name(): string {
		return this.path.slice(this.path.lastIndexOf("/") + 1);
	}

	/** Frees the memory that only this asset uses, such as the memory of a decoded sound. */
	release(): void {}
}
