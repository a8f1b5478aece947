import { logFailure } from "../Log";
import { engine } from "../Running";

/**
 * Decides whether loading an asset also waits for the asset's image or font file. Normally loading waits, so that no
 * picture or text is missing on the screen. While a loading screen covers the scene, the files can load in the
 * background, so that the scene is ready sooner.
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
	 * Lets loading continue without waiting for files, including loading that has already begun. A loading screen must
	 * cover the whole scene before this call.
	 */
	continueInBackground(): void {
		this.isInBackground = true;
		this.stopWaiting();
	}

	/**
	 * Waits until all files have arrived or failed, then draws the scene again if files were missing before. Afterwards
	 * the loading screen can disappear, and loading waits for files again.
	 */
	async finish(): Promise<void> {
		while (this.loadingFiles.size > 0) await Promise.allSettled(this.loadingFiles);
		this.isInBackground = false;
		this.backgroundStart = this.newBackgroundStart();
		if (this.hasMissedFiles) engine.drawing?.repaint();
		this.hasMissedFiles = false;
	}

	/**
	 * Waits while files load in the background. Call this before loading less important content, which can appear later.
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
