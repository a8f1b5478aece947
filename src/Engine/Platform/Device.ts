import type { Size } from "../Scene/Geometry";

/** Distances from the edges of the screen to the area without notches and system bars, in screen units. */
export interface SafeArea {
	top: number;
	bottom: number;
	left: number;
	right: number;
}

export interface Device {
	/** Size of the area that the game fills, in screen units. A screen unit is `pixelRatio` pixels long. */
	readonly screen: Size;
	readonly pixelRatio: number;
	readonly safeArea: SafeArea;
	readonly system: "iOS" | "Android" | "other";
	/** True if the game runs in a browser. In other builds, the game asks a server for the current time. */
	readonly isBrowser: boolean;
}
