import type { BFW_Window } from "./BFW_Window";
import type { WindowAction } from "./WindowAction";

/** Base class of window animations that are not components. The class itself plays no animation. */
export class BFW_WindowAction_Constructor implements WindowAction {
	Window: BFW_Window | null = null;
	IsPlaying = false;

	async PlayOpenAction(): Promise<void> {}

	async PlayCloseAction(): Promise<void> {}
}
