import { Asset } from "../Assets/Asset";
import type { BundleSource } from "../Assets/BundleSource";
import type { ClipRecord } from "../Assets/Manifest";
import { Picture } from "../Pictures/Picture";

/** Animation of a node and its descendants, together with the pictures that the animation shows. */
export class Clip extends Asset {
	constructor(
		path: string,
		readonly record: ClipRecord,
		readonly pictures: ReadonlyMap<string, Picture | null> = new Map(),
	) {
		super(path);
	}

	static find(source: BundleSource, path: string): (() => Promise<Clip>) | undefined {
		const record = source.manifest.clips[path];
		return record && (async () => new Clip(path, record, await loadPictures(source, path, [record])));
	}

	get seconds(): number {
		return this.record.seconds;
	}
}

/**
 * Loads the pictures that the clips show and returns them by their asset path. A picture that cannot be loaded is null.
 * `user` is the path of the asset that needs the pictures, for error messages.
 */
export async function loadPictures(
	source: BundleSource,
	user: string,
	clips: ClipRecord[],
): Promise<Map<string, Picture | null>> {
	const tracks = clips.flatMap((clip) => clip.tracks).filter((track) => track.field === "picture");
	const paths = new Set(tracks.flatMap((track) => track.keys.map(([, path]) => String(path))));
	return new Map(
		await Promise.all(
			[...paths].map(async (path) => [path, await source.loadDependency(user, Picture, path)] as const),
		),
	);
}
