import { Asset } from "../Assets/Asset";
import type { BundleSource } from "../Assets/BundleSource";
import type { PictureRecord } from "../Assets/Manifest";
import { type Texture, textureOf } from "./Texture";

export type PictureFrame = Omit<PictureRecord, "texture">;

/** Picture that can be drawn: a rectangular part of a texture. */
export class Picture extends Asset {
	constructor(
		readonly texture: Texture,
		readonly frame: PictureFrame = wholeOf(texture),
		path = "",
	) {
		super(path);
	}

	/** Width of the whole picture in design units, including its transparent margins. */
	get width(): number {
		return this.frame.width;
	}

	get height(): number {
		return this.frame.height;
	}

	static find(source: BundleSource, path: string): (() => Promise<Picture>) | undefined {
		const frame = source.manifest.pictures[path];
		return frame && (async () => new Picture(await textureOf(source, frame.texture), frame, path));
	}
}

function wholeOf({ width, height, scale }: Texture): PictureFrame {
	return { frame: [0, 0, width, height], width: width / scale, height: height / scale };
}
