/*
 * Turns the life cycle of the overlay's node into ad events: enabling begins the ad, the countdown
 * in `update` finishes it, and disabling closes it. The handlers are looked up in `events` at the
 * moment of each event, so a handler that is replaced during the ad takes effect.
 */
import { engine } from "@/Engine/Running";
import { Component } from "@/Engine/Scene/Component";
import type { Node } from "@/Engine/Scene/Node";
import { Label } from "@/Engine/Text/Label";
import type { AdHandler } from "./adWithHandlersIn";

type AdEvents = Record<"BeginAdEvent" | "FinishAdEvent" | "CloseAdEvent" | "ClickAdEvent", AdHandler>;

/** Counts down the simulated ad and reports its events. Only the player closes the ad. */
export class SDKSimulationVideoADView extends Component {
	/**
	 * Must be set before the node becomes active in the scene, because `onEnable` already reads
	 * it.
	 */
	events!: AdEvents;
	private mLabel: Label | null = null;
	private mClose: Node | null = null;
	/** Length of the ad, in seconds. */
	private readonly mFinishTime = 2;
	private mTimer = 0;
	private mIsFinish = false;

	override onLoad(): void {
		this.mLabel = this.node.find("Label")?.getComponent(Label) ?? null;
		this.mClose = this.node.find("Close");
		this.node.on("touch-end", this.click, this);
		this.mClose?.on("touch-end", this.close, this);
	}

	override onEnable(): void {
		engine.platform.console.warn("SDK模拟广告显示");
		this.events.BeginAdEvent?.();
		this.restart();
	}

	override update(dt: number): void {
		// Without this check, the finish event would repeat on each frame until the player closes
		// the ad.
		if (this.mIsFinish) return;

		this.mTimer -= dt;
		// Rounds up, so the label shows 2 during the first second, then 1, and 0 at the end.
		if (this.mLabel) this.mLabel.text = `模拟广告:${Math.ceil(Math.max(0, this.mTimer))}`;
		if (this.mTimer > 0) return;

		this.mIsFinish = true;
		engine.platform.console.warn("SDK模拟广告结束");
		this.events.FinishAdEvent?.();
	}

	override onDisable(): void {
		engine.platform.console.warn("SDK模拟广告关闭");
		this.events.CloseAdEvent?.();
		this.restart();
	}

	private click(): void {
		engine.platform.console.warn("SDK模拟广告点击");
		this.events.ClickAdEvent?.();
	}

	/**
	 * Reports nothing itself: deactivating the node runs `onDisable`, which sends the close event.
	 * Before the countdown ends, the ad closes without a finish event.
	 */
	private close(): void {
		this.node.active = false;
	}

	private restart(): void {
		this.mTimer = this.mFinishTime;
		this.mIsFinish = false;
	}
}
