import type { BFW_Window } from "./BFW_Window";
import type { WindowAction } from "./WindowAction";

/**
 * Base class of open and close animations that are not components. The window creates them in `OnLoad`. Windows without
 * an animation use this class itself, which plays nothing.
 */
export class BFW_WindowAction_Constructor implements WindowAction {
	Window: BFW_Window | null = null;
	IsPlaying = false;

	async PlayOpenAction(): Promise<void> {}

	async PlayCloseAction(): Promise<void> {}
}
