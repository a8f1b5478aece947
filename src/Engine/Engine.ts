import { AssetStore } from "./Assets/AssetStore";
import { type Content, NO_CONTENT } from "./Assets/Content";
import { Curtain } from "./Assets/Curtain";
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

/** One run of the game's engine: the scene with its life, and time. Whoever drives it (the browser or a test) calls the two halves of each frame. */
export class Engine {
	readonly life = new LifeCycle();
	readonly waits = new Waits();
	readonly tweens = new Tweens(() => this.life.frame);
	readonly timers: Timers;
	readonly scene: Scene;
	readonly touches = new Touches(() => this.scene.root);
	readonly assets: AssetStore;
	readonly curtain = new Curtain();
	/** Replies of the host app. */
	readonly nativeEvents = new EventBus("the native event bus");
	/** "show", with the platform's options, and "hide". The game may take every listener off, so the engine itself listens elsewhere. */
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

	/** Resolves the waits that are due. Their continuations run before the second half. */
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

	/** Starts drawing; a run without a screen never calls it. */
	show(drawing: Drawing): void {
		this.drawing = drawing;
		changes.list = [...this.scene.root.subtree()];
		for (const node of changes.list) node.changed = ~0;
	}

	/** Tells all that belongs to the node that it is gone. */
	forget(node: Node): void {
		this.scene.forget(node);
		this.tweens.stopAllOf(node);
		this.drawing?.forget(node);
	}

	/** Ends timers, waits and the whole scene, persistent nodes too. */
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
