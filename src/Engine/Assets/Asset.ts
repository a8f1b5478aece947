/** Base class of everything that can be loaded from a bundle, such as pictures, sounds and prefabs. */
export abstract class Asset {
	constructor(
		/**
		 * Path inside the bundle, without the file ending. Example: "Images/CommonIcon/Item/item_icon_1". Can be empty if
		 * code has created the asset.
		 */
		readonly path: string,
	) {}

	/** Last part of the path. */
	get name(): string {
		return this.path.slice(this.path.lastIndexOf("/") + 1);
	}

	/** Called when the bundle releases the asset. A subclass can free its memory here. */
	release(): void {}
}
