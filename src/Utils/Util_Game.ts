import { Picture } from "@/Engine/Pictures/Picture";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { Texture } from "@/Engine/Pictures/Texture";
import { engine } from "@/Engine/Running";

export class Util_Game {
	/** 4 × 4 pixels, all white. Made when it is first needed. */
	private static sPureColorTexture: Texture | null = null;

	/** Seconds of frame time; 0 means the next frame. */
	static Wait(seconds: number): Promise<void> {
		return engine.waits.wait(seconds);
	}

	static GraySprite(sprite: Sprite | null | undefined): void {
		if (sprite) sprite.material = "sprite-gray";
	}

	static RestoreSprite(sprite: Sprite | null | undefined): void {
		if (sprite) sprite.material = "sprite-normal";
	}

	/** A picture of its own each time, all on one texture. */
	static GetWhiteColorSpriteFrame(): Picture {
		Util_Game.sPureColorTexture ??= new Texture(4, 4, new Uint8Array(4 * 4 * 4).fill(255));
		return new Picture(Util_Game.sPureColorTexture);
	}
}
