import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Atlas } from "@/Engine/Pictures/Atlas";
import { engine } from "@/Engine/Running";
import { Font } from "@/Engine/Text/Font";
import { SimpleAssets } from "./SimpleAssets";

/** Gives the running scene the font and the pictures that all texts may use. What cannot be loaded is missing in them. */
export async function LoadSimpleAssets(): Promise<void> {
	const [font, items] = await SendForSimpleAssets();
	engine.scene.canvas.addComponent(SimpleAssets, (assets) => {
		assets.Font = font;
		assets.SpriteAtlas_prop = items ? [items] : [];
	});
}

/** They are large. Who knows that they will be needed can have them on their way. */
export function SendForSimpleAssets(): Promise<[Font | null, Atlas | null]> {
	const { ResourceBundle } = BFW.LoadMgr;
	return Promise.all([
		ResourceBundle.AsyncLoadAsset("Fonts/Title", Font),
		ResourceBundle.AsyncLoadAsset("Images/CommonIcon/Item", Atlas),
	]);
}
