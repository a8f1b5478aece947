import { engine } from "../Running";
import { Change } from "./Changes";
import type { Node } from "./Node";

// biome-ignore lint/suspicious/noExplicitAny: a component class may be abstract and take what it likes
export type ComponentClass<T extends Component = Component> = (abstract new (...args: any[]) => T) & ComponentRules;

/** What a component class declares about itself, as static fields; subclasses inherit it. */
export interface ComponentRules {
	/** Lower ones get their hooks first. */
	executionOrder?: number;
	/** Added to the node first when it has none. */
	needs?: readonly (new () => Component)[];
	/** A node has at most one. */
	isSingle?: boolean;
}

/**
 * Something that a node can do. The hooks are called by the engine and by nobody else:
 * load and enable within the call that makes the node active in the running scene, start a frame later, then an update each frame.
 */
export abstract class Component {
	/** Set once, before any hook. */
	readonly node!: Node;
	/** Where it stands in its life; kept by `LifeCycle`. */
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
	/** For the engine's own movers: tweens, clips, particles. Runs between the updates and the late updates. */
	animate?(dt: number): void;
	lateUpdate?(dt: number): void;
	/** For layouts and widgets: puts nodes in their places after everybody has moved. */
	arrange?(): void;
	onDisable?(): void;
	onDestroy?(): void;

	get enabled(): boolean {
		return this.isSwitchedOn;
	}

	set enabled(value: boolean) {
		if (value === this.isSwitchedOn) return;

		this.isSwitchedOn = value;
		this.node?.mark(Change.Content); // a node that only goes and comes back is still painted
		if (this.node?.isLive) engine.life.follow(this);
	}

	/** Enabled, on a node that is active in the running scene. */
	get isRunning(): boolean {
		return this.life.isRunning;
	}

	get isValid(): boolean {
		return !this.life.isDestroyed;
	}

	get name(): string {
		return this.constructor.name;
	}

	/** Leaves the node as it is. */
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
