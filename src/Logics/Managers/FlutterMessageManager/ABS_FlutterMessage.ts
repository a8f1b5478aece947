import { Component } from "@/Engine/Scene/Component";

/** How a toast shows its text. Each toast's prefab has one on its root. */
export abstract class ABS_FlutterMessage extends Component {
	/** Resolves when the toast has run its course and its node can be used again. */
	abstract Show(text: string): Promise<void>;

	/** Ends it early, where the view can. */
	Hide(): void {}
}
