import { Widget as EngineWidget } from "@/Engine/Layout/Widget";

/**
 * Widget that aligns its node already in `onLoad`. Otherwise other components could read the old position in their own
 * `onLoad`.
 */
export class Widget extends EngineWidget {
	override onLoad(): void {
		this.alignNow();
	}
}
