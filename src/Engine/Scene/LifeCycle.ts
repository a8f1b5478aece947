import { logFailure } from "../Log";
import { engine } from "../Running";
import type { Component } from "./Component";
import { rulesOf } from "./Component";
import { type FrameHook, HookList } from "./HookList";
import type { Node } from "./Node";

type Hook = "onLoad" | "onEnable" | "start" | "onDisable" | "onDestroy";

/**
 * Calls the hooks of all components at the right time and in the right order. An error in a hook is logged and does not
 * stop the other components.
 */
export class LifeCycle {
	/** Number of frames since the engine was started. */
	frame = 0;
	private starting: Component[] = [];
	private readonly updating = hookList("update", (component, dt) => component.update?.(dt));
	private readonly animating = hookList("animate", (component, dt) => component.animate?.(dt));
	private readonly updatingLate = hookList("lateUpdate", (component, dt) => component.lateUpdate?.(dt));
	private readonly arranging = hookList("arrange", (component) => component.arrange?.());
	/**
	 * Lists for `update`, `animate` and `lateUpdate`. These hooks are only called on components whose `start` has run.
	 */
	private readonly lists = [this.updating, this.animating, this.updatingLate];

	/**
	 * Activates a node and its active descendants in the running scene. Calls `onLoad` on all components that are not
	 * loaded yet, then `onEnable` on all enabled components.
	 */
	activate(top: Node): void {
		const components: Component[] = [];
		markLive(top, components);
		if (components.some((component) => rulesOf(component).executionOrder)) {
			components.sort((a, b) => (rulesOf(a).executionOrder ?? 0) - (rulesOf(b).executionOrder ?? 0));
		}
		for (const component of components) this.load(component);
		for (const component of components) this.updateRunning(component);
	}

	/**
	 * Deactivates a node and its descendants: removes them from all touches, and calls `onDisable` on their running
	 * components.
	 */
	deactivate(top: Node): void {
		const components: Component[] = [];
		markNotLive(top, components);
		engine.touches.dropInactive();
		for (const component of components) this.updateRunning(component);
	}

	/** Calls `onLoad` on a component that was added to an active node, then `onEnable` if the component is enabled. */
	loadAndEnable(component: Component): void {
		this.load(component);
		this.updateRunning(component);
	}

	/** Calls `onEnable` or `onDisable` if the component must begin or stop running. */
	updateRunning(component: Component): void {
		const { life, node } = component;
		const shouldRun = component.enabled && node.isLive && life.isLoaded && !life.isDestroyed;
		if (shouldRun === life.isRunning) return;

		life.isRunning = shouldRun;
		if (shouldRun) {
			this.arranging.add(component); // Does not wait for `start`, because the node may be drawn earlier.
			if (life.isStarted) this.joinLists(component);
			else this.starting.push(component);
			this.call(component, "onEnable");
		} else {
			this.arranging.remove(component);
			for (const list of this.lists) list.remove(component);
			this.call(component, "onDisable");
		}
	}

	destroy(component: Component): void {
		const { life } = component;
		if (life.isDestroyed) return;

		life.isDestroyed = true;
		this.updateRunning(component);
		if (life.isLoaded) this.call(component, "onDestroy");
	}

	/** Calls `start` on new components that were loaded in an earlier frame. Then runs the `update` hooks. */
	update(dt: number): void {
		this.startDue();
		this.updating.run(dt);
	}

	animate(dt: number): void {
		this.animating.run(dt);
	}

	lateUpdate(dt: number): void {
		this.updatingLate.run(dt);
	}

	arrange(): void {
		this.arranging.run(0);
	}

	private load(component: Component): void {
		const { life, node } = component;
		if (life.isLoaded || life.isDestroyed || !node.isLive) return;

		life.isLoaded = true;
		life.loadedInFrame = this.frame;
		this.call(component, "onLoad");
	}

	private startDue(): void {
		if (this.starting.length === 0) return;

		const waiting = this.starting;
		this.starting = [];
		for (const component of waiting) {
			const { life } = component;
			if (!life.isRunning || life.isStarted) continue;

			if (life.loadedInFrame >= this.frame) {
				this.starting.push(component);
				continue;
			}
			life.isStarted = true;
			this.joinLists(component);
			this.call(component, "start");
		}
	}

	private call(component: Component, hook: Hook): void {
		try {
			component[hook]?.();
		} catch (error) {
			logHookFailure(component, hook, error);
		}
	}

	private joinLists(component: Component): void {
		for (const list of this.lists) list.add(component);
	}
}

function hookList(hook: FrameHook, call: (component: Component, dt: number) => void): HookList {
	return new HookList(hook, call, (component, error) => logHookFailure(component, hook, error));
}

function logHookFailure(component: Component, hook: string, error: unknown): void {
	logFailure(`${hook} of ${component.name} on "${component.node.path}"`, error);
}

/** Marks a node and its active descendants as live. Adds their components to `components`, parents before children. */
function markLive(node: Node, components: Component[]): void {
	if (!node.active) return;

	node.isLive = true;
	components.push(...node.components);
	for (const child of node.children) markLive(child, components);
}

function markNotLive(node: Node, components: Component[]): void {
	if (!node.isLive) return;

	node.isLive = false;
	components.push(...node.components);
	for (const child of node.children) markNotLive(child, components);
}
