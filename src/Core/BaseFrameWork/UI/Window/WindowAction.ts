import type { BFW_Window } from "./BFW_Window";

/** Plays the animations with which a window opens and closes. */
export interface WindowAction {
	Window: BFW_Window | null;
	/**
	 * True while an open or close action is running. `BFW_UI.Open` and `BFW_UI.Close` then only log a warning.
	 * This field is set by the window manager.
	 */
	IsPlaying: boolean;
	PlayOpenAction(): Promise<void>;
	PlayCloseAction(): Promise<void>;
}
