import { engine } from "../Running";
import { Change } from "./Changes";
import type { Node } from "./Node";

// biome-ignore lint/suspicious/noExplicitAny: a component class may be abstract and have any constructor
export type ComponentClass<T extends Component = Component> = (abstract new (...args: any[]) => T) & ComponentRules;

/** Optional static fields of a component class. Subclasses inherit them. */
export interface ComponentRules {
	/** Order in which components get their hooks: lower numbers first. 0 if undefined. */
	executionOrder?: number;
	/** Component classes that must be on the same node. `addComponent` adds missing components first. */
	needs?: readonly (new () => Component)[];
	/** True if a node can have at most one component of this class. */
	isSingle?: boolean;
}

/**
 * Base class of all components. A component gives its node an ability. Only the engine calls the hooks: `onLoad` and
 * `onEnable` immediately when the node becomes active in the running scene, `start` in the next frame, then `update` in
 * every frame.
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
	 * Called in every frame between `update` and `lateUpdate`. Meant for the engine's own moving components, such as
	 * animations, particles and scroll areas.
	 */
	animate?(dt: number): void;
	lateUpdate?(dt: number): void;
	/**
	 * Called in every frame after `lateUpdate`, when all nodes have moved. Meant for layouts and widgets, which put nodes
	 * in their final places.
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
		// Repaints the node here and not in `onEnable`, because a node that is only switched off and on again needs no
		// repainting.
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

	/** Removes the component from its node. The node itself stays. */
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
