import type { BFW_Window } from "./BFW_Window";

/** Plays the animations with which a window opens and closes. */
export interface WindowAction {
	Window: BFW_Window | null;
	/** True while an open or close action is running. The window manager sets this field. */
	IsPlaying: boolean;
	PlayOpenAction(): Promise<void>;
	PlayCloseAction(): Promise<void>;
}
