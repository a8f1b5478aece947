import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Atlas } from "@/Engine/Pictures/Atlas";
import { engine } from "@/Engine/Running";
import { Font } from "@/Engine/Text/Font";
import { SimpleAssets } from "./SimpleAssets";

let loading: Promise<void> | null = null;

/** Gives the running scene the font that all texts may use, once. */
export function LoadSimpleAssets(): Promise<void> {
	loading ??= load();
	return loading;
}

/** Adds the pictures that stand among texts. They are large; a text that is shown before brings its own along. */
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
