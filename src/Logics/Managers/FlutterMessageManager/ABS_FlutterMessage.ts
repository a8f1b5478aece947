import { Component } from "@/Engine/Scene/Component";

/** Base class of the components that show a toast. The root node of each toast prefab has such a component. */
export abstract class ABS_FlutterMessage extends Component {
	/** Shows the text. Resolves when the toast is over and its node can be used again. */
	abstract Show(text: string): Promise<void>;

	/** Ends the toast early, if this kind of toast supports that. */
	Hide(): void {}
}
