/** Device on which a simulated host runs, together with its player. The player is a person at a web page, or a test. */
export interface Phone {
	later(milliseconds: number, run: () => void): void;
	/**
	 * Shows a video. Calls `onEnd` if the video runs to its end, and `onTap` when the player taps the video. The promise
	 * resolves when the player closes the video, which can be before its end.
	 */
	playVideo(onEnd: () => void, onTap: () => void): Promise<void>;
	/** Calls the listener when the player leaves the game, for example to use another application. */
	onLeave(listener: () => void): void;
	/** Calls the listener when the player returns to the game. */
	onReturn(listener: () => void): void;
	/** Reports any other action of the host, such as a vibration. `what` names the action. */
	show(what: string): void;
}
