import { Widget as EngineWidget } from "@/Engine/Layout/Widget";

/** Stands in its place as soon as it has loaded, so that what loads after it reads the right positions. */
export class Widget extends EngineWidget {
	override onLoad(): void {
		this.alignNow();
	}
}
