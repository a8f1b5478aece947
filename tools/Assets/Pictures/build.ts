import { mkdirSync } from "node:fs";
import type { Art } from "../../../art/Kit";
import type { Manifest, PictureRecord } from "../../../src/Engine/Assets/Manifest";
import { BUILT, type BundleParts } from "../BundleParts";
import { drawMissing } from "./drawMissing";
import { gatherArt, joined, type PlacedPicture, picturesOf } from "./gatherArt";
import { type Group, packTextures } from "./packTextures";

/**
 * Draws the pictures that have changed and packs all pictures into textures. Returns the manifest entries of each
 * bundle.
 */
export default async function buildPictures(): Promise<BundleParts> {
	const arts = [...gatherArt().values()];
	const pictures = picturesOf(gatherArt());
	const cutouts = await drawMissing(pictures);

	const parts: BundleParts = {};
	for (const bundle of ["main_resources", "resources"]) {
		const own = pictures.filter((picture) => picture.bundle === bundle);
		const declared = arts.filter((art) => (art.bundle ?? "resources") === bundle);
		parts[bundle] = {
			...(await pack(own, cutouts, bundle)),
			atlases: joined(declared.map((art) => atlasesOf(art, own))),
			clips: joined(declared.map(({ clips }) => clips)),
			skeletons: joined(declared.map(({ skeletons }) => skeletons)),
		};
	}
	return parts;
}

/** Packs the pictures of a bundle into textures. Each group of pictures gets its own textures. */
async function pack(pictures: PlacedPicture[], cutouts: Map<string, string>, bundle: string) {
	const folder = `${BUILT}/${bundle}`;
	mkdirSync(`${folder}/textures`, { recursive: true });
	const packing = await Promise.all(
		groupsOf(pictures, cutouts).map(async (group) => {
			const packed = await packTextures(group, folder);
			const { name, isAlsoShownSmall, isNeverEnlarged } = group;
			return packed.map(({ texture, frames }) => ({
				group: name,
				frames,
				texture: { ...texture, isAlsoShownSmall, isNeverEnlarged },
			}));
		}),
	);

	const sheets = packing.flat();
	const records: Manifest["pictures"] = {};
	for (const { path, group, size, part, border } of pictures) {
		const [width, height] = part?.slice(2) ?? size;
		const file = cutouts.get(path) as string;
		const texture = sheets.findIndex((sheet) => sheet.group === group && file in sheet.frames);
		records[path] = {
			texture,
			...sheets[texture].frames[file],
			width,
			height,
			border,
		} satisfies PictureRecord;
	}
	return { textures: sheets.map(({ texture }) => texture), pictures: records };
}

/** Groups the cut-outs by their group name and density. The cut-outs of a group share textures. */
function groupsOf(pictures: PlacedPicture[], cutouts: Map<string, string>): Group[] {
	const groups = new Map<string, Group>();
	for (const { path, group, density, isAlsoShownSmall, isNeverEnlarged } of pictures) {
		const key = `${group} ${density}`;
		const members = groups.get(key) ?? { name: group, density, cutouts: [] };
		members.isAlsoShownSmall ||= isAlsoShownSmall;
		members.isNeverEnlarged ||= isNeverEnlarged;
		members.cutouts.push(cutouts.get(path) as string);
		groups.set(key, members);
	}
	return [...groups.values()].map((group) => ({ ...group, cutouts: [...new Set(group.cutouts)].sort() }));
}

/** Returns the atlases of an art file, by folder. An atlas lists the paths of its pictures, by file name. */
function atlasesOf({ group, atlasFolders = [] }: Art, pictures: PlacedPicture[]): Manifest["atlases"] {
	const paths = pictures.filter((picture) => picture.group === group).map(({ path }) => path);
	const inside = (folder: string) => paths.filter((path) => path.slice(0, path.lastIndexOf("/")) === folder);
	return Object.fromEntries(
		atlasFolders.map((folder) => [
			folder,
			Object.fromEntries(inside(folder).map((path) => [path.slice(folder.length + 1), path])),
		]),
	);
}
