import { Widget as EngineWidget } from "@/Engine/Layout/Widget";

/**
 * Widget that already aligns its node when the node loads. Components that load later can then read the final position.
 */
export class Widget extends EngineWidget {
	override onLoad(): void {
		this.alignNow();
	}
}
