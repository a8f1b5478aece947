/** The device under a simulated host, and whoever holds it: a page's visitor, or a test. */
export interface Phone {
	later(milliseconds: number, run: () => void): void;
	/** Shows a video. `onEnd` is called when it has run to its end; the promise resolves when it is closed, before or after that. */
	playVideo(onEnd: () => void, onTap: () => void): Promise<void>;
	/** The player turns to another application, and comes back. */
	onLeave(listener: () => void): void;
	onReturn(listener: () => void): void;
	/** Whatever else a host shows or does: pages, vibration, a share. */
	show(what: string): void;
}
