import { Component } from "@/Engine/Scene/Component";
import type { BFW_Window } from "./BFW_Window";
import type { WindowAction } from "./WindowAction";

/** Base class of window animations that are components on the root node of the window's prefab. */
export class BFW_WindowAction_Component extends Component implements WindowAction {
	Window: BFW_Window | null = null;
	IsPlaying = false;

	async PlayOpenAction(): Promise<void> {}

	async PlayCloseAction(): Promise<void> {}
}
