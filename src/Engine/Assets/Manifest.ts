/** What a bundle's `manifest.json` holds: written by the art build, read by the asset store. Lengths are design units unless they say pixels. */
export interface Manifest {
	/** The texture files; a picture names one by its place in this list. */
	textures: TextureRecord[];
	/** By asset path: "Images/CommonIcon/Item/item_icon_1". */
	pictures: Record<string, PictureRecord>;
	/** By asset path: the names inside the atlas, each with the path of its picture. */
	atlases: Record<string, Record<string, string>>;
	clips: Record<string, ClipRecord>;
	skeletons: Record<string, SkeletonRecord>;
	sounds: Record<string, SoundRecord>;
	fonts: Record<string, FontRecord>;
}

export interface TextureRecord {
	/** Relative to the manifest. */
	file: string;
	/** Pixels per design unit. */
	scale: number;
	/** In pixels. */
	width: number;
	height: number;
	/** Its pictures are also shown at less than half their size. */
	isShrunk?: boolean;
	/** None of them is ever shown larger than it is. */
	isNeverEnlarged?: boolean;
}

export interface PictureRecord {
	texture: number;
	/** The cut-out in the texture, in pixels. */
	frame: [x: number, y: number, width: number, height: number];
	/** The whole picture, with the clear margin that the packer has cut away. */
	width: number;
	height: number;
	/** Where the cut-out stands in the whole picture, from its top left corner; [0, 0] when missing. */
	offset?: [left: number, top: number];
	/** The edges that keep their size when the picture is sliced. */
	border?: [left: number, top: number, right: number, bottom: number];
}

export interface ClipRecord {
	seconds: number;
	loop?: boolean;
	tracks: TrackRecord[];
	/** Methods called by name on the components of the player's node. */
	events?: [seconds: number, method: string][];
}

export interface TrackRecord {
	/** Names down from the player's node, joined by "/"; "" is the node itself. */
	path: string;
	field: "x" | "y" | "scaleX" | "scaleY" | "angle" | "opacity" | "color" | "picture";
	/** Numbers glide from key to key, colours ("#rrggbb") and pictures (asset paths) change at their key. */
	keys: [seconds: number, value: number | string][];
}

export interface SkeletonRecord {
	/** Parents stand before their children. */
	parts: PartRecord[];
	animations: Record<string, ClipRecord>;
}

export interface PartRecord {
	name: string;
	parent?: string;
	/** Asset path; none for a bare joint. */
	picture?: string;
	/** The joint's place, measured from the parent's joint, y up. */
	x: number;
	y: number;
	angle?: number;
	/** The picture's point that lies on the joint, 0..1 from the lower left; the middle when missing. */
	anchor?: [x: number, y: number];
}

export interface SoundRecord {
	/** The file in each format that the build makes, best first; the browser takes the first that it plays. */
	files: string[];
	/** What is heard: without the extra tenth of a second that a looping file carries at both ends. */
	seconds: number;
	/** Seconds of padding at both ends, played over when the sound loops and skipped when it starts. */
	padding?: number;
}

export interface FontRecord {
	file: string;
	family: string;
	weight?: number;
	/** The advance of each character as a part of the font size, by character; the rest takes `missing`. */
	advances: Record<string, number>;
	missing: number;
	/** Line height as a part of the font size. */
	lineHeight: number;
}
