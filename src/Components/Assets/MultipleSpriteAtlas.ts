/*
 * Looks up pictures by name across a changeable list of atlases, asked in the order in which they
 * were added.
 */
import { Atlas } from "@/Engine/Pictures/Atlas";
import type { Picture } from "@/Engine/Pictures/Picture";
import { Texture } from "@/Engine/Pictures/Texture";
import { engine } from "@/Engine/Running";

/** Combines several atlases. If two atlases have a picture with the same name, the atlas that was added first wins. */
export class MultipleSpriteAtlas extends Atlas {
	/**
	 * The array is kept, not copied. `SimpleAssets` passes its `SpriteAtlas_prop`, so atlases
	 * added or removed here change that field too.
	 */
	constructor(private readonly mSpriteAtlasList: Atlas[]) {
		super();
	}

	AddSpriteAtlas(atlas: Atlas): void {
		if (!this.mSpriteAtlasList.includes(atlas)) this.mSpriteAtlasList.push(atlas);
	}

	ReduceSpriteAtlas(atlas: Atlas): void {
		const index = this.mSpriteAtlasList.indexOf(atlas);
		if (index >= 0) this.mSpriteAtlasList.splice(index, 1);
	}

	override getSpriteFrame(name: string): Picture | null {
		for (const atlas of this.mSpriteAtlasList) {
			const picture = atlas.getSpriteFrame(name);
			if (picture) return picture;
		}
		return null;
	}

	/**
	 * Does not filter by name, so pictures with the same name from different atlases all stay in
	 * the list.
	 */
	override getSpriteFrames(): Picture[] {
		return this.mSpriteAtlasList.flatMap((atlas) => atlas.getSpriteFrames());
	}

	override getTexture(): Texture {
		engine.platform.console.error("不能获取MultipleSpriteAtlas的Texture");
		return new Texture();
	}
}
