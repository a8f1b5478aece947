import { Picture } from "@/Engine/Pictures/Picture";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { Texture } from "@/Engine/Pictures/Texture";
import { engine } from "@/Engine/Running";

export class Util_Game {
	/** White texture of 4 × 4 pixels. Null until the texture is needed for the first time. */
	private static sPureColorTexture: Texture | null = null;

	/** Waits for this many seconds, at least until the next frame. The wait pauses while no frames run. */
	static Wait(seconds: number): Promise<void> {
		return engine.waits.wait(seconds);
	}

	static GraySprite(sprite: Sprite | null | undefined): void {
		if (sprite) sprite.material = "sprite-gray";
	}

	static RestoreSprite(sprite: Sprite | null | undefined): void {
		if (sprite) sprite.material = "sprite-normal";
	}

	/** Returns a new white picture. All these pictures share one texture. */
	static GetWhiteColorSpriteFrame(): Picture {
		Util_Game.sPureColorTexture ??= new Texture(4, 4, new Uint8Array(4 * 4 * 4).fill(255));
		return new Picture(Util_Game.sPureColorTexture);
	}
}
