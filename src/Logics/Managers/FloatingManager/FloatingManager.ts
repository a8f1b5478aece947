import type { Point } from "@/Engine/Scene/Geometry";

/** Panels that a tap beside them closes. It shows none yet. */
export class FloatingManager {
	/** Without a position where the last touch ended. */
	Show(_prefabUrl: string, _data: unknown, _worldPosition?: Point): void {}
}
