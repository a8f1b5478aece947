import { logFailure } from "../Log";
import { engine } from "../Running";

/**
 * Hides the scene while it is being set. Whoever loads an asset waits for the file with its pixels or letters, so that
 * nothing is ever shown half; but behind the curtain all may be put up before these files have come over a slow network.
 */
export class Curtain {
	private readonly coming = new Set<Promise<void>>();
	private isDown = false;
	/** Something has been put up without its file. */
	private isHalf = false;
	private letGo!: () => void;
	private lowered = this.hang();

	/** From now on nobody waits for files, nor do those who have begun to. Something must cover the whole screen. */
	lower(): void {
		this.isDown = true;
		this.letGo();
	}

	/** Waits for all files, and draws what was put up without them. The cover can go then. */
	async raise(): Promise<void> {
		while (this.coming.size > 0) await Promise.allSettled(this.coming);
		this.isDown = false;
		this.lowered = this.hang();
		if (this.isHalf) engine.drawing?.repaint();
		this.isHalf = false;
	}

	/** For what can wait until the scene is seen: resolves at once unless the curtain is down. */
	async up(): Promise<void> {
		while (this.isDown) await engine.waits.nextFrame();
	}

	/** Resolves when the file has come; behind the curtain at once. */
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
