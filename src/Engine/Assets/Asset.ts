/** Something loaded from a bundle by its path. While it is loaded, everybody who asks gets the same object. */
export abstract class Asset {
	constructor(
		/** Without the file's ending: "Images/CommonIcon/Item/item_icon_1". */
		readonly path: string,
	) {}

	/** The last part of the path. */
	get name(): string {
		return this.path.slice(this.path.lastIndexOf("/") + 1);
	}

	/** Gives back what only this asset holds: a decoded sound, for example. */
	release(): void {}
}
