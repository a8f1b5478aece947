import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Atlas } from "@/Engine/Pictures/Atlas";
import { Picture } from "@/Engine/Pictures/Picture";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { engine } from "@/Engine/Running";

/**
 * Picture, or the place from which to load the picture. `picture` can be a path or a name in the atlas. `atlas` can be
 * a path in `bundle`.
 */
type PictureSource = [picture: Picture | string, atlas?: Atlas | string | null, bundle?: string | null];

/** Latest request for each sprite. Older requests that finish later are ignored. */
const sLastRequests = new WeakMap<Sprite, PictureSource>();

/** Shows a picture on the sprite. Loads the picture first if necessary. */
export async function SetSpriteFrame(sprite: Sprite, ...source: PictureSource): Promise<void> {
	sLastRequests.set(sprite, source);
	const [path, atlas] = source;
	// Shows a loaded picture immediately. Otherwise a reused list row would show its old picture for a moment.
	const loadedPicture =
		!atlas && typeof path === "string" ? BFW.LoadMgr.ResourceBundle.Bundle.loaded(path, Picture) : null;
	if (loadedPicture) {
		sprite.picture = loadedPicture;
		return;
	}
	const picture = await GetSpriteFrame(...source);
	if (sLastRequests.get(sprite) === source) sprite.picture = picture;
}

/** Returns the picture. Loads it first if necessary. Returns null if this fails. */
export async function GetSpriteFrame(...[picture, atlas, bundle]: PictureSource): Promise<Picture | null> {
	const { LoadMgr } = BFW;
	if (picture instanceof Picture) return picture;
	if (!atlas) return LoadMgr.ResourceBundle.AsyncLoadAsset(picture, Picture);
	if (atlas instanceof Atlas) return atlas.getSpriteFrame(picture);
	if (typeof atlas !== "string" || typeof (bundle ?? "") !== "string") {
		engine.platform.console.error("获取图片的参数错误");
		return null;
	}
	const loaded = await LoadMgr.AsyncLoadAsset(bundle ?? "resources", atlas, Atlas);
	return loaded?.getSpriteFrame(picture) ?? null;
}
