import { BFW } from "@/Core/BaseFrameWork/BFW";
import type { Content } from "@/Engine/Assets/Content";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import type { Platform } from "@/Engine/Platform/Platform";
import { TextView } from "@/Engine/Text/TextView";
import { EnumLaunchWindowType } from "@/mains/Scripts/Define_Launch";
import { openStartScene } from "@/mains/Scripts/startScene";
import type { WinLaunchBehavior } from "@/mains/Scripts/WinLaunchBehavior";

const { eLaunch } = EnumLaunchWindowType;
const PATIENCE = 60_000;

/** Plays the game from its first frame without a screen, and notes the texts that the player sees. */
export class Opening {
	/** Texts that have appeared on the progress bar and in toasts. "[登入]" stands for the start button. */
	readonly seen: string[] = [];
	readonly run: HeadlessRun;
	/** Length of a frame, in seconds. */
	frame = 0.1;

	constructor(platform: Partial<Platform>, content: Content) {
		this.run = new HeadlessRun(platform, content);
		openStartScene();
	}

	/**
	 * Plays until the condition is true. Throws an error after a minute of real time. Game time cannot be the limit,
	 * because modules load in real time.
	 */
	async until(isTrue: () => boolean): Promise<void> {
		const end = Date.now() + PATIENCE;
		while (!isTrue()) {
			if (Date.now() > end) {
				throw new Error(`The condition was not true after a minute. Texts on the screen: ${this.seen.join(", ")}`);
			}
			await this.play(this.frame);
			await new Promise((goOn) => setTimeout(goOn, 2));
		}
	}

	async play(seconds: number): Promise<void> {
		for (let time = 0; time < seconds; time += this.frame) {
			await this.run.step(this.frame);
			this.look();
		}
	}

	untilSeen(text: string): Promise<void> {
		return this.until(() => this.seen.includes(text));
	}

	/** Plays until the launch window has closed. */
	untilInTown(): Promise<void> {
		return this.until(() => BFW.UIMgr?.IsOpened(eLaunch) && !BFW.UIMgr.IsOpening(eLaunch));
	}

	/** Taps the start button. Clears `seen` first. */
	tapStart(): void {
		this.seen.length = 0;
		this.run.fingers.tap(this.launch.Node_Login);
	}

	/** Filled part of the progress bar, from 0 to 1. */
	get progress(): number {
		return this.launch.ProgressBar_Load.fill;
	}

	private get launch(): WinLaunchBehavior {
		return BFW.UIMgr.GetWindowBehavior(eLaunch) as WinLaunchBehavior;
	}

	private look(): void {
		if (BFW.UIMgr?.IsShowing(eLaunch)) {
			const { Node_Login, Label_Progress } = this.launch;
			this.note(Node_Login.active ? "[登入]" : Label_Progress.text);
		}
		const toasts = this.run.engine.scene.canvas.find("[FlutterRoot]")?.getComponentsInChildren(TextView) ?? [];
		for (const { text } of toasts) this.note(text);
	}

	private note(text: string): void {
		if (text && !this.seen.includes(text)) this.seen.push(text);
	}
}
