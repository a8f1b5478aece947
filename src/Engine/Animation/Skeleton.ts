/*
 * Creates a skeleton asset from its manifest record. The pictures of its animations and parts are
 * loaded before the asset is constructed, so code that gets a skeleton can look them up by path
 * without waiting.
 */
import { Asset } from "../Assets/Asset";
import type { BundleSource } from "../Assets/BundleSource";
import type { SkeletonRecord } from "../Assets/Manifest";
import { Picture } from "../Pictures/Picture";
import { loadPictures } from "./Clip";

/** Figure of connected parts, together with its animations. */
export class Skeleton extends Asset {
	constructor(
		path: string,
		readonly record: SkeletonRecord,
		readonly pictures: ReadonlyMap<string, Picture | null> = new Map(),
	) {
		super(path);
	}

	static find(source: BundleSource, path: string): (() => Promise<Skeleton>) | undefined {
		const record = source.manifest.skeletons[path];
		return record && (async () => new Skeleton(path, record, await picturesOf(source, path, record)));
	}
}

async function picturesOf(
	source: BundleSource,
	user: string,
	{ parts, animations }: SkeletonRecord,
): Promise<Map<string, Picture | null>> {
	const pictures = await loadPictures(source, user, Object.values(animations));
	for (const { picture } of parts) {
		// `has` checks the path, not the picture. A picture whose loading failed is stored as null
		// and is not requested again for another part.
		if (picture && !pictures.has(picture)) pictures.set(picture, await source.loadDependency(user, Picture, picture));
	}
	return pictures;
}
