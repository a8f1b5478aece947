import { SimpleAssets } from "@/Components/Assets/SimpleAssets";
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Atlas } from "@/Engine/Pictures/Atlas";
import { Picture } from "@/Engine/Pictures/Picture";

const FOLDER = "Images/CommonIcon/Item/";

/** Loads item pictures that are missing in the shared atlas. */
export class ItemPictureLoader {
	private readonly pictures = new Map<string, Picture>();
	private readonly atlas = new Atlas(this.pictures);

	/** Adds the missing pictures of a text to the shared atlas. Does nothing before `LoadSimpleAssets` has finished. */
	async LoadFor(text: string): Promise<void> {
		const shared = SimpleAssets.Instance?.SpriteAtlas;
		const names = [...text.matchAll(/<img src="([^"]+)"/g)].map(([, name]) => name);
		const missing = names.filter((name) => !shared?.getSpriteFrame(name));
		if (!shared || missing.length === 0) return;

		shared.AddSpriteAtlas(this.atlas);
		await Promise.all(missing.map((name) => this.load(name)));
	}

	private async load(name: string): Promise<void> {
		const picture = await BFW.LoadMgr.ResourceBundle.AsyncLoadAsset(FOLDER + name, Picture);
		if (picture) this.pictures.set(name, picture);
	}
}
