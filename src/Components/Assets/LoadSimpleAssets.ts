import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Atlas } from "@/Engine/Pictures/Atlas";
import { engine } from "@/Engine/Running";
import { Font } from "@/Engine/Text/Font";
import { SimpleAssets } from "./SimpleAssets";

let loading: Promise<void> | null = null;

/** Loads the default font and creates `SimpleAssets`. Later calls only return the first promise. */
export function LoadSimpleAssets(): Promise<void> {
	loading ??= load();
	return loading;
}

/** Loads the atlas with the item pictures that toasts can contain. */
export async function LoadTextPictures(): Promise<void> {
	const atlas = BFW.LoadMgr.ResourceBundle.AsyncLoadAsset("Images/CommonIcon/Item", Atlas);
	const [items] = await Promise.all([atlas, LoadSimpleAssets()]);
	if (items) SimpleAssets.Instance.SpriteAtlas.AddSpriteAtlas(items);
}

async function load(): Promise<void> {
	const font = await BFW.LoadMgr.ResourceBundle.AsyncLoadAsset("Fonts/Title", Font);
	engine.scene.canvas.addComponent(SimpleAssets, (assets) => {
		assets.Font = font;
	});
}
