/**
 * Content of a bundle's `manifest.json`. The asset build (`tools/assets.ts`) writes this file. Lengths without a stated
 * unit are in design units.
 */
export interface Manifest {
	/** Texture files of the bundle. A picture refers to its texture by the index in this list. */
	textures: TextureRecord[];
	/** Pictures by their asset path. Example of a path: "Images/CommonIcon/Item/item_icon_1". */
	pictures: Record<string, PictureRecord>;
	/**
	 * Atlases by their asset path. An atlas contains the short names of its pictures, each with the picture's asset path.
	 */
	atlases: Record<string, Record<string, string>>;
	clips: Record<string, ClipRecord>;
	skeletons: Record<string, SkeletonRecord>;
	sounds: Record<string, SoundRecord>;
	fonts: Record<string, FontRecord>;
}

export interface TextureRecord {
	/** Path of the image file, relative to the manifest. */
	file: string;
	/** Number of pixels per design unit. */
	scale: number;
	/** Width of the texture in pixels. */
	width: number;
	height: number;
	/** True if some pictures of this texture are also shown at less than half their size. */
	isAlsoShownSmall?: boolean;
	/** True if the game never enlarges the pictures of this texture. Low-resolution screens then use a smaller image. */
	isNeverEnlarged?: boolean;
}

export interface PictureRecord {
	texture: number;
	/** Part of the texture that contains the picture, in pixels. */
	frame: [x: number, y: number, width: number, height: number];
	/** Width of the whole picture in design units, including the transparent margin that the texture leaves out. */
	width: number;
	height: number;
	/** Widths of the left and upper transparent margins that the texture leaves out. [0, 0] if undefined. */
	offset?: [left: number, top: number];
	/** Widths of the borders of a picture that can be sliced, see `Sprite.isSliced`. */
	border?: [left: number, top: number, right: number, bottom: number];
}

export interface ClipRecord {
	seconds: number;
	loop?: boolean;
	tracks: TrackRecord[];
	/**
	 * Methods that are called while the clip plays, each with its time in the clip. The methods belong to the components
	 * of the animated node.
	 */
	events?: [seconds: number, method: string][];
}

export interface TrackRecord {
	/**
	 * Path from the animated node to the node that this track changes, such as "body/arm". Empty for the animated node
	 * itself.
	 */
	path: string;
	field: "x" | "y" | "scaleX" | "scaleY" | "angle" | "opacity" | "color" | "picture";
	/**
	 * Values of the field at certain times. Numbers change gradually between these times, colours and pictures suddenly.
	 * A colour is written as "#rrggbb", a picture as its asset path.
	 */
	keys: [seconds: number, value: number | string][];
}

export interface SkeletonRecord {
	/** Parts of the skeleton. Parents come before their children. */
	parts: PartRecord[];
	animations: Record<string, ClipRecord>;
}

export interface PartRecord {
	name: string;
	parent?: string;
	/** Asset path of the part's picture. Undefined for a joint without a picture. */
	picture?: string;
	/** Horizontal position of the part's joint, relative to the joint of the parent part. */
	x: number;
	y: number;
	angle?: number;
	/**
	 * Point of the picture that is placed on the joint, from [0, 0] (lower left corner) to [1, 1] (upper right corner).
	 * The centre if undefined.
	 */
	anchor?: [x: number, y: number];
}

export interface SoundRecord {
	/** Files with the same sound in different formats. The browser loads the first file that it can play. */
	files: string[];
	/** Length of the sound in seconds, without the padding. */
	seconds: number;
	/**
	 * Length of the padding at each end of the file, in seconds. The padding is never played, because encoders can add
	 * silence to it.
	 */
	padding?: number;
}

export interface FontRecord {
	file: string;
	family: string;
	weight?: number;
	/** Width of each character, as a fraction of the font size. Characters without a width use `missing`. */
	advances: Record<string, number>;
	missing: number;
	/** Line height divided by the font size. */
	lineHeight: number;
}
