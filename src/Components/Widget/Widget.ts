import { Widget as EngineWidget } from "@/Engine/Layout/Widget";

/**
 * Widget that already aligns its node in `onLoad`. Components that load later can then read the aligned position in
 * their own `onLoad`.
 */
export class Widget extends EngineWidget {
	override onLoad(): void {
		this.alignNow();
	}
}
