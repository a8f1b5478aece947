import { AssetStore } from "./Assets/AssetStore";
import { type Content, NO_CONTENT } from "./Assets/Content";
import { FileLoading } from "./Assets/FileLoading";
import type { Drawing } from "./Drawing";
import { EventBus } from "./EventBus";
import { logFailure } from "./Log";
import type { Platform } from "./Platform/Platform";
import { setRunningEngine } from "./Running";
import { changes } from "./Scene/Changes";
import { LifeCycle } from "./Scene/LifeCycle";
import type { Node } from "./Scene/Node";
import { Scene } from "./Scene/Scene";
import { visibleSize } from "./Scene/VisibleSize";
import { Timers } from "./Time/Timers";
import { Waits } from "./Time/Waits";
import { Touches } from "./Touch/Touches";
import { Tweens } from "./Tween/Tweens";

/** Contains the scene and the services of the engine. Each frame needs two calls: `beginFrame`, then `finishFrame`. */
export class Engine {
	readonly life = new LifeCycle();
	readonly waits = new Waits();
	readonly tweens = new Tweens(() => this.life.frame);
	readonly timers: Timers;
	readonly scene: Scene;
	readonly touches = new Touches(() => this.scene.root);
	readonly assets: AssetStore;
	readonly fileLoading = new FileLoading();
	/** Events from the app that contains the game. */
	readonly nativeEvents = new EventBus("the native event bus");
	/**
	 * Sends "hide" when the player leaves the game, and "show" when the player returns. The engine itself must not listen
	 * here, because the game removes all earlier listeners.
	 */
	readonly appEvents = new EventBus("the application");
	drawing: Drawing | null = null;

	constructor(
		readonly platform: Platform,
		content: Content = NO_CONTENT,
	) {
		setRunningEngine(this);
		this.timers = new Timers(platform.clock);
		this.scene = new Scene(visibleSize(platform.device.screen));
		this.assets = new AssetStore(platform, content);
	}

	/** Starts a frame and resolves the waits that are due. Promise callbacks must run before `finishFrame` is called. */
	beginFrame(dt: number): void {
		this.life.frame++;
		this.touches.advance(dt);
		this.waits.advance(dt);
	}

	finishFrame(dt: number): void {
		this.life.update(dt);
		this.tweens.advance(dt);
		this.life.animate(dt);
		this.life.lateUpdate(dt);
		this.life.arrange();
		this.draw();
	}

	/** Starts to draw the scene. */
	show(drawing: Drawing): void {
		this.drawing = drawing;
		changes.list = [...this.scene.root.subtree()];
		for (const node of changes.list) node.changed = ~0;
	}

	/** Stops the tweens of a destroyed node, deletes its view, and removes it from the persistent nodes. */
	forget(node: Node): void {
		this.scene.forget(node);
		this.tweens.stopAllOf(node);
		this.drawing?.forget(node);
	}

	/** Ends all timers, waits and tweens, and destroys the whole scene, including persistent nodes. */
	stop(): void {
		this.timers.clearAll();
		this.waits.clear();
		this.tweens.stopAll();
		this.scene.destroy();
		this.drawing?.destroy();
		this.drawing = null;
		changes.list = null;
	}

	private draw(): void {
		if (!this.drawing || !changes.list) return;

		const changed = changes.list;
		changes.list = [];
		try {
			this.drawing.draw(this.scene.root, changed);
		} catch (error) {
			logFailure("drawing", error);
		}
	}
}
