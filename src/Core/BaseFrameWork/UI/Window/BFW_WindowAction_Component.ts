import { Component } from "@/Engine/Scene/Component";
import type { BFW_Window } from "./BFW_Window";
import type { WindowAction } from "./WindowAction";

/** The base of actions that stand on a window prefab's root. This one is over at once. */
export class BFW_WindowAction_Component extends Component implements WindowAction {
	Window: BFW_Window | null = null;
	IsPlaying = false;

	async PlayOpenAction(): Promise<void> {}

	async PlayCloseAction(): Promise<void> {}
}
