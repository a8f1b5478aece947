import type { Atlas } from "@/Engine/Pictures/Atlas";
import { stored } from "@/Engine/Prefab/stored";
import { Component } from "@/Engine/Scene/Component";
import type { Font as TextFont } from "@/Engine/Text/Font";
import { HockLabel } from "./HockLabel";
import { MultipleSpriteAtlas } from "./MultipleSpriteAtlas";

/** Assets for texts: the default font, and the pictures that toasts can contain. */
export class SimpleAssets extends Component {
	private static sInstance: SimpleAssets;

	@stored SpriteAtlas_prop: Atlas[] = [];
	@stored Font: TextFont | null = null;
	private mSpriteAtlas: MultipleSpriteAtlas | null = null;

	/** Undefined until the component has loaded, see `LoadSimpleAssets`. */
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
