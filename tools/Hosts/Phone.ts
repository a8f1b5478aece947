/** Simulated phone and its player. The player is a person at a web page, or a test. */
export interface Phone {
	later(milliseconds: number, run: () => void): void;
	/** Shows a video. Resolves when the player closes the video. Calls `onEnd` only if the video runs to its end. */
	playVideo(onEnd: () => void, onTap: () => void): Promise<void>;
	/** Calls the listener when the player leaves the game, for example to use another application. */
	onLeave(listener: () => void): void;
	/** Calls the listener when the player returns to the game. */
	onReturn(listener: () => void): void;
	/** Reports any other action of the host, such as a vibration. `what` names the action. */
	show(what: string): void;
}
