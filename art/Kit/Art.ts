import type { ClipRecord, SkeletonRecord } from "../../src/Engine/Assets/Manifest";

/** One drawn picture. Lengths are design units: the screen is 750 wide. */
export interface Picture {
	size: [width: number, height: number];
	/** Where the drawing's own 0,0 lies in the picture; the top left corner when missing. */
	origin?: [x: number, y: number];
	/** Gives the picture as SVG text. Called only when the picture may have changed. */
	draw: () => string;
	/** The edges that keep their size when the picture is stretched. */
	border?: [left: number, top: number, right: number, bottom: number];
	/** Only this part of the drawing: tiles of a picture too large for one texture. All tiles name the same `size` and `draw`. */
	part?: [left: number, top: number, width: number, height: number];
	/** Pixels per design unit: 1.5 when missing, which is sharp on phones. Large soft grounds do with less. */
	density?: number;
}

/** What an `X.art.ts` file exports by default. */
export interface Art {
	/** The bundle that carries all of it. Only the launch window's things belong into "main_resources". */
	bundle?: "resources" | "main_resources";
	/** Pictures of one group share their textures: give one name to what is seen together. */
	group: string;
	/** Also seen at a fraction of their size, in the bubbles over heads: there their outlines would break. */
	isShrunk?: boolean;
	/** Nothing of the group is ever seen larger than it is drawn: a coarse screen can do with smaller textures. */
	isNeverEnlarged?: boolean;
	/** By asset path, exactly as tables, prefabs and code name them. */
	pictures?: Record<string, Picture>;
	/** Folders whose pictures the game can also have as one atlas, each under its file name: those of this group, so that no other texture loads with it. */
	atlasFolders?: string[];
	/** By asset path. */
	clips?: Record<string, ClipRecord>;
	/** By asset path. */
	skeletons?: Record<string, SkeletonRecord>;
}
