import { Component } from "@/Engine/Scene/Component";

/** Base class for the pages of the activity window. Belongs on the root node of a page. */
export class ActivityChild extends Component {
	/** Called each time the activity window shows this page. */
	Show(): void {}
}
