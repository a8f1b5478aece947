import { logFailure } from "../Log";
import { engine } from "../Running";

/**
 * Decides whether loading an asset waits for the asset's image or font file. Normally loading waits, because otherwise
 * pictures or texts would be missing on the screen. Behind a loading screen, the files can arrive later.
 */
export class FileLoading {
	private readonly loadingFiles = new Set<Promise<void>>();
	private isInBackground = false;
	/** True if loading has continued before a file had arrived. The scene must then be drawn again. */
	private hasMissedFiles = false;
	/** Function that resolves `backgroundStart`. */
	private stopWaiting!: () => void;
	/** Promise that resolves when `continueInBackground` is called. */
	private backgroundStart = this.newBackgroundStart();

	/**
	 * Stops waiting for image and font files. Pictures and texts can be missing until `finish` has ended, so a loading
	 * screen must cover the scene.
	 */
	continueInBackground(): void {
		this.isInBackground = true;
		this.stopWaiting();
	}

	/** Waits until all files have arrived or failed. Afterwards, the loading screen can disappear. */
	async finish(): Promise<void> {
		while (this.loadingFiles.size > 0) await Promise.allSettled(this.loadingFiles);
		this.isInBackground = false;
		this.backgroundStart = this.newBackgroundStart();
		if (this.hasMissedFiles) engine.drawing?.repaint();
		this.hasMissedFiles = false;
	}

	/**
	 * If files load in the background, waits until `finish` has ended. Call this before loading less important content.
	 */
	async untilFinished(): Promise<void> {
		while (this.isInBackground) await engine.waits.nextFrame();
	}

	/** Waits until the file has arrived. Does not wait while files load in the background. */
	async waitFor(file: Promise<void>): Promise<void> {
		const arrived: Promise<void> = file.finally(() => this.loadingFiles.delete(arrived));
		this.loadingFiles.add(arrived);
		arrived.catch((error) => this.isInBackground && logFailure("loading a file in the background", error));
		await Promise.race([arrived, this.backgroundStart]);
		if (this.loadingFiles.has(arrived)) this.hasMissedFiles = true;
	}

	private newBackgroundStart(): Promise<void> {
		return new Promise((stopWaiting) => {
			this.stopWaiting = stopWaiting;
		});
	}
}
