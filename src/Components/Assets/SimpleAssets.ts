import type { Atlas } from "@/Engine/Pictures/Atlas";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Font as TextFont } from "@/Engine/Text/Font";
import { HockLabel } from "./HockLabel";
import { MultipleSpriteAtlas } from "./MultipleSpriteAtlas";

/** What everybody may use: the atlases for pictures among texts, and the font of all texts that name none. */
export class SimpleAssets extends Component {
	private static sInstance: SimpleAssets;

	@stored SpriteAtlas_prop: Atlas[] = [];
	@stored Font: TextFont | null = null;
	private mSpriteAtlas: MultipleSpriteAtlas | null = null;

	/** The start scene's. */
	static get Instance(): SimpleAssets {
		return SimpleAssets.sInstance;
	}

	override onLoad(): void {
		SimpleAssets.sInstance = this;
		if (this.Font) new HockLabel(this.Font);
	}

	get SpriteAtlas(): MultipleSpriteAtlas {
		this.mSpriteAtlas ??= new MultipleSpriteAtlas(this.SpriteAtlas_prop);
		return this.mSpriteAtlas;
	}
}
