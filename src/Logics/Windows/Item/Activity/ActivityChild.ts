import { Component } from "@/Engine/Scene/Component";

/** On the root of every page of the activity window. */
export class ActivityChild extends Component {
	/** Each time the page's tab is chosen. */
	Show(): void {}
}
