import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Atlas } from "@/Engine/Pictures/Atlas";
import { engine } from "@/Engine/Running";
import { Font } from "@/Engine/Text/Font";
import { SimpleAssets } from "./SimpleAssets";

/** Gives the running scene the font and the pictures that all texts may use. What cannot be loaded is missing in them. */
export async function LoadSimpleAssets(): Promise<void> {
	const { ResourceBundle } = BFW.LoadMgr;
	const [font, items] = await Promise.all([
		ResourceBundle.AsyncLoadAsset("Fonts/Title", Font),
		ResourceBundle.AsyncLoadAsset("Images/CommonIcon/Item", Atlas),
	]);
	engine.scene.canvas.addComponent(SimpleAssets, (assets) => {
		assets.Font = font;
		assets.SpriteAtlas_prop = items ? [items] : [];
	});
}
