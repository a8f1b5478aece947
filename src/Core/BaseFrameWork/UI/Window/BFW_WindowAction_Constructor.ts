import type { BFW_Window } from "./BFW_Window";
import type { WindowAction } from "./WindowAction";

/** The base of actions that a window makes for itself. This one is over at once. */
export class BFW_WindowAction_Constructor implements WindowAction {
	Window: BFW_Window | null = null;
	IsPlaying = false;

	async PlayOpenAction(): Promise<void> {}

	async PlayCloseAction(): Promise<void> {}
}
