import type { Size } from "../Scene/Geometry";

/** Distances from the screen's edges to the area that no notch and no bar covers, in screen units. */
export interface SafeArea {
	top: number;
	bottom: number;
	left: number;
	right: number;
}

export interface Device {
	/** In the platform's own units; `pixelRatio` pixels each. */
	readonly screen: Size;
	readonly pixelRatio: number;
	readonly safeArea: SafeArea;
	readonly system: "iOS" | "Android" | "other";
	/** True without a screen too, so that the device's clock is the time source. */
	readonly isBrowser: boolean;
}
