import type { ClipRecord, SkeletonRecord } from "../../src/Engine/Assets/Manifest";

/** Picture that is drawn by a function. Lengths are in design units. The screens of most phones are 750 units wide. */
export interface Picture {
	size: [width: number, height: number];
	/** Position of the drawing's point 0,0, measured from the picture's top left corner. Default: the top left corner. */
	origin?: [x: number, y: number];
	/** Returns the drawing as SVG elements. */
	draw: () => string;
	/** Widths of the edges that keep their size when the picture is stretched. */
	border?: [left: number, top: number, right: number, bottom: number];
	/** Part of the drawing that this picture shows. Needed if the whole drawing is too large for one texture. */
	part?: [left: number, top: number, width: number, height: number];
	/** Pixels per design unit. The default, 1.5, is sharp on phones. Large soft backgrounds need less. */
	density?: number;
}

/** Default export of an `X.art.ts` file. */
export interface Art {
	/** Bundle that contains these assets. Default: "resources". Use "main_resources" only for the launch window. */
	bundle?: "resources" | "main_resources";
	/** Name of the group. Pictures that are seen together belong in one group, so that they can share textures. */
	group: string;
	/**
	 * True if the game also shows these pictures at less than half their size. The textures then get mipmaps, which keep
	 * the outlines smooth.
	 */
	isAlsoShownSmall?: boolean;
	/** True if the game never enlarges these pictures. Low-resolution screens then use smaller textures. */
	isNeverEnlarged?: boolean;
	/** Pictures by their asset path. */
	pictures?: Record<string, Picture>;
	/** Folders that the game can load as an atlas. An atlas contains only pictures of this group. */
	atlasFolders?: string[];
	/** Animation clips by their asset path. */
	clips?: Record<string, ClipRecord>;
	/** Skeletons by their asset path. */
	skeletons?: Record<string, SkeletonRecord>;
}
