import { logFailure } from "../Log";
import { engine } from "../Running";

/**
 * Decides whether loading an asset also waits for the asset's image or font file. Normally loading waits, so that the
 * player never sees incomplete pictures or texts. While a loading screen covers the scene, the curtain is down: loading
 * does not wait then, so that the scene can be built before all files have arrived over a slow network.
 */
export class Curtain {
	private readonly coming = new Set<Promise<void>>();
	private isDown = false;
	/** True if an asset was used before its file had arrived. The scene must then be drawn again. */
	private isHalf = false;
	private letGo!: () => void;
	private lowered = this.hang();

	/**
	 * Lets loading continue without waiting for files, including loading that has already begun. A loading screen must
	 * cover the whole scene before this call.
	 */
	lower(): void {
		this.isDown = true;
		this.letGo();
	}

	/**
	 * Waits until all files have arrived, then draws the scene again if files were missing before. After this call the
	 * loading screen can disappear.
	 */
	async raise(): Promise<void> {
		while (this.coming.size > 0) await Promise.allSettled(this.coming);
		this.isDown = false;
		this.lowered = this.hang();
		if (this.isHalf) engine.drawing?.repaint();
		this.isHalf = false;
	}

	/**
	 * Waits until the curtain is no longer down. Call this before loading content that the player does not need to see
	 * first.
	 */
	async up(): Promise<void> {
		while (this.isDown) await engine.waits.nextFrame();
	}

	/** Waits until the file has arrived. Returns immediately while the curtain is down. */
	async arrival(file: Promise<void>): Promise<void> {
		const arrived: Promise<void> = file.finally(() => this.coming.delete(arrived));
		this.coming.add(arrived);
		arrived.catch((error) => this.isDown && logFailure("loading a file behind the curtain", error));
		await Promise.race([arrived, this.lowered]);
		if (this.coming.has(arrived)) this.isHalf = true;
	}

	private hang(): Promise<void> {
		return new Promise((letGo) => {
			this.letGo = letGo;
		});
	}
}
