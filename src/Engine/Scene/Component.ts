import { engine } from "../Running";
import { Change } from "./Changes";
import type { Node } from "./Node";

// biome-ignore lint/suspicious/noExplicitAny: a component class may be abstract and have any constructor
export type ComponentClass<T extends Component = Component> = (abstract new (...args: any[]) => T) & ComponentRules;

/** Optional static fields of a component class. Subclasses inherit them. */
export interface ComponentRules {
	/** Components with lower numbers become active and are updated first. Undefined means 0. */
	executionOrder?: number;
	/** Component classes that must be on the same node. `addComponent` adds missing components first. */
	needs?: readonly (new () => Component)[];
	/** True if `addComponent` must not add a second component of this class to a node. */
	isSingle?: boolean;
}

/**
 * Base class of all components. The engine calls:
 * - `onLoad` once, as soon as the node is active in the running scene.
 * - `onEnable` each time the component begins to run.
 * - `start` once, before the first `update`.
 * - `update` in every frame after `start`, while the component is running.
 */
export abstract class Component {
	/** Node to which the component belongs. Set before the first hook runs. */
	readonly node!: Node;
	/** State of the component. Only `LifeCycle` changes these fields. */
	readonly life: ComponentLife = {
		isLoaded: false,
		isRunning: false,
		isStarted: false,
		loadedInFrame: 0,
		isDestroyed: false,
	};
	private isSwitchedOn = true;

	onLoad?(): void;
	onEnable?(): void;
	start?(): void;
	update?(dt: number): void;
	/**
	 * Called in every frame between `update` and `lateUpdate`. Meant for the engine's own components, such as animations.
	 */
	animate?(dt: number): void;
	lateUpdate?(dt: number): void;
	/**
	 * Called in every frame after `lateUpdate`. Meant for components that need the final sizes of nodes, such as layouts.
	 */
	arrange?(): void;
	onDisable?(): void;
	onDestroy?(): void;

	get enabled(): boolean {
		return this.isSwitchedOn;
	}

	set enabled(value: boolean) {
		if (value === this.isSwitchedOn) return;

		this.isSwitchedOn = value;
		// Marks the node here and not in `onEnable`. Otherwise the node would also be painted again each time it becomes
		// active.
		this.node?.mark(Change.Content);
		if (this.node?.isLive) engine.life.updateRunning(this);
	}

	/** True if the component is enabled and its node is active in the running scene. */
	get isRunning(): boolean {
		return this.life.isRunning;
	}

	get isValid(): boolean {
		return !this.life.isDestroyed;
	}

	get name(): string {
		return this.constructor.name;
	}

	/** Destroys the component and removes it from its node. */
	destroy(): void {
		this.node?.removeComponent(this);
	}
}

export interface ComponentLife {
	isLoaded: boolean;
	isRunning: boolean;
	isStarted: boolean;
	loadedInFrame: number;
	isDestroyed: boolean;
}

export function rulesOf(component: Component): ComponentRules {
	return component.constructor as unknown as ComponentRules;
}
