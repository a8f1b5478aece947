import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Atlas } from "@/Engine/Pictures/Atlas";
import { Picture } from "@/Engine/Pictures/Picture";
import type { Sprite } from "@/Engine/Pictures/Sprite";
import { engine } from "@/Engine/Running";

/** A picture, or where it is found: by its path, or by its name in an atlas, which may be named by path and bundle. */
type PictureSource = [picture: Picture | string, atlas?: Atlas | string | null, bundle?: string | null];

/** What each sprite was last asked to show: an older picture that arrives later is not wanted any more. */
const sWanted = new WeakMap<Sprite, PictureSource>();

/** What has been loaded before is shown within the call: a row of a list that comes to stand for something else never shows an old picture. */
export async function SetSpriteFrame(sprite: Sprite, ...source: PictureSource): Promise<void> {
	sWanted.set(sprite, source);
	const [path, atlas] = source;
	const present = !atlas && typeof path === "string" ? BFW.LoadMgr.ResourceBundle.Bundle.loaded(path, Picture) : null;
	if (present) {
		sprite.picture = present;
		return;
	}
	const picture = await GetSpriteFrame(...source);
	if (sWanted.get(sprite) === source) sprite.picture = picture;
}

/** Null when there is no such picture. */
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
