import type { BFW_Window } from "./BFW_Window";

/** How a window comes and goes. */
export interface WindowAction {
	Window: BFW_Window | null;
	/** Kept by the layer. While it is true, requests to open or close the window are refused. */
	IsPlaying: boolean;
	PlayOpenAction(): Promise<void>;
	PlayCloseAction(): Promise<void>;
}
