import { logFailure } from "../Log";
import { engine } from "../Running";
import { Change } from "./Changes";
import type { Component, ComponentClass } from "./Component";
import { dispatchThroughTree } from "./Dispatch";
import type { EventArguments, EventKind } from "./EventArguments";
import type { Point } from "./Geometry";
import { Listeners } from "./Listeners";
import { NodeBody } from "./NodeBody";
import type { NodeEvent } from "./NodeEvent";
import { isOverNode } from "./Space";

let lastUuid = 0;

/** Element of the scene tree. Its components decide what the node shows and does. */
export class Node extends NodeBody {
	readonly uuid = ++lastUuid;
	readonly components: readonly Component[] = [];
	/** Child nodes by index. Their drawing order depends on `order` first, then on the index. */
	readonly children: readonly Node[] = [];
	/**
	 * True if the node is in the running scene, and the node and all its ancestors are active. Only the engine changes
	 * this field.
	 */
	isLive = false;
	/** Object that the renderer keeps for this node. Null if there is no such object. */
	view: unknown = null;

	/**
	 * True if the nodes behind this node do not get its touches. A "touch-start" listener can still change this value.
	 */
	swallow = true;
	/**
	 * Number of running `InputBlocker` components on this node. If the number is above 0, the node takes touches even
	 * without listeners.
	 */
	blockers = 0;
	/** True if descendants can only be touched inside this node's box. Set by masks. */
	clipsTouches = false;
	/**
	 * True if a component of the parent has created this node for its own use. `clone` skips such nodes, because the
	 * copied component creates them again.
	 */
	isMadeByParent = false;

	private parentNode: Node | null = null;
	private isSwitchedOn = true;
	private isDestroyed = false;
	private drawOrder = 0;
	private listeners: Listeners | null = null;

	constructor(public name = "") {
		super();
	}

	// ---- parent and children

	get parent(): Node | null {
		return this.parentNode;
	}

	/**
	 * Moves the node to another parent. Position, scale and angle keep their values, but are now relative to the new
	 * parent.
	 */
	setParent(parent: Node | null, index = parent?.children.length ?? 0): void {
		if (this.isDestroyed || parent === this.parentNode) return;
		if (parent?.isWithin(this)) {
			logFailure(`moving "${this.path}"`, new Error("a node cannot be moved below itself"));
			return;
		}
		if (parent?.isDestroyed) parent = null;

		const before = this.parentNode;
		if (before) before.removeChild(this);
		this.parentNode = parent;
		if (parent) parent.insertChild(this, index);
		this.updateLive();
	}

	/** Removes the node from its parent. Components, children and listeners stay on the node. */
	detach(): void {
		this.setParent(null);
	}

	get index(): number {
		return this.parentNode?.children.indexOf(this) ?? 0;
	}

	/** Moves the node to another index among its siblings. A number that is too large moves the node to the end. */
	set index(value: number) {
		const parent = this.parentNode;
		if (!parent) return;

		parent.removeChild(this);
		parent.insertChild(this, value);
	}

	moveToLast(): void {
		this.index = Number.POSITIVE_INFINITY;
	}

	/**
	 * Drawing order among the siblings. A sibling with a higher number is in front. If the numbers are equal, the sibling
	 * with the higher index is in front.
	 */
	get order(): number {
		return this.drawOrder;
	}

	set order(value: number) {
		if (value === this.drawOrder) return;
		this.drawOrder = value;
		this.parentNode?.mark(Change.Children);
	}

	/** Children in drawing order, from back to front. */
	get childrenByOrder(): readonly Node[] {
		const isPlain = this.children.every((child) => child.drawOrder === 0);
		return isPlain ? this.children : [...this.children].sort((a, b) => a.drawOrder - b.drawOrder);
	}

	isWithin(ancestor: Node): boolean {
		for (let node: Node | null = this; node; node = node.parentNode) {
			if (node === ancestor) return true;
		}
		return false;
	}

	/**
	 * Returns the descendant at this path, such as "panel/title". Also finds inactive nodes. Returns null if there is no
	 * such node.
	 */
	find(path: string): Node | null {
		let node: Node | undefined = this;
		for (const name of path.split("/")) {
			node = node.children.find((child) => child.name === name);
			if (!node) return null;
		}
		return node;
	}

	/** Names from the root down to this node, joined by "/". Used in log messages. */
	get path(): string {
		return this.parentNode ? `${this.parentNode.path}/${this.name}` : this.name;
	}

	/** Returns this node and all its descendants, including inactive nodes. Parents come before their children. */
	*subtree(): Generator<Node> {
		yield this;
		for (const child of this.children) yield* child.subtree();
	}

	// ---- active and destroyed

	/** True if this node itself is switched on. The node is only visible if all its ancestors are switched on too. */
	get active(): boolean {
		return this.isSwitchedOn;
	}

	set active(value: boolean) {
		if (value === this.isSwitchedOn || this.isDestroyed) return;

		this.isSwitchedOn = value;
		this.parentNode?.mark(Change.Children);
		this.updateLive();
	}

	get isValid(): boolean {
		return !this.isDestroyed;
	}

	/** Destroys the node and all its descendants immediately. */
	destroy(): void {
		if (this.isDestroyed) return;

		const nodes = [...this.subtree()];
		if (this.isLive) engine.life.deactivate(this);
		for (const node of nodes) {
			for (const component of [...node.components]) engine.life.destroy(component);
		}
		this.parentNode?.removeChild(this);
		for (const node of nodes) node.forget();
	}

	// ---- components

	/**
	 * Adds a component of this class and returns the component. `fill` can set its fields before the first hook is
	 * called.
	 * If the class has `isSingle`, does not add a second component but returns the existing component.
	 */
	addComponent<T extends Component>(type: new () => T, fill?: (component: T) => void): T {
		const present = (type as ComponentClass<T>).isSingle ? this.getComponent(type) : null;
		if (present) return present;

		for (const needed of (type as ComponentClass<T>).needs ?? []) {
			if (!this.getComponent(needed)) this.addComponent(needed);
		}
		const component = new type();
		this.addWithoutHooks(component);
		fill?.(component);
		if (this.isLive) engine.life.loadAndEnable(component);
		return component;
	}

	/** Adds a component without calling its hooks. Meant for code that builds nodes before they become active. */
	addWithoutHooks(component: Component): void {
		(component as { node: Node }).node = this;
		(this.components as Component[]).push(component);
		this.mark(Change.Content);
	}

	removeComponent(component: Component): void {
		const index = this.components.indexOf(component);
		if (index < 0) return;

		engine.life.destroy(component);
		(this.components as Component[]).splice(this.components.indexOf(component), 1);
		this.mark(Change.Content);
	}

	/** Returns the first component of this class or of a subclass. Returns null if there is no such component. */
	getComponent<T extends Component>(type: ComponentClass<T>): T | null {
		for (const component of this.components) {
			if (component instanceof type) return component;
		}
		return null;
	}

	getComponents<T extends Component>(type: ComponentClass<T>): T[] {
		return this.components.filter((component): component is T => component instanceof type);
	}

	/** Returns the components of this class on this node and all its descendants, including inactive nodes. */
	getComponentsInChildren<T extends Component>(type: ComponentClass<T>): T[] {
		return [...this.subtree()].flatMap((node) => node.getComponents(type));
	}

	getComponentInChildren<T extends Component>(type: ComponentClass<T>): T | null {
		for (const node of this.subtree()) {
			const component = node.getComponent(type);
			if (component) return component;
		}
		return null;
	}

	// ---- events

	/**
	 * Adds a listener. Adding the same listener again has no effect. If `capture` is true, the callback is called before
	 * the listeners of descendants.
	 */
	on<K extends EventKind>(
		kind: K,
		callback: (...args: EventArguments[K]) => void,
		target?: unknown,
		capture = false,
	): void {
		this.ownListeners.add(kind, callback, { target, capture });
	}

	once<K extends EventKind>(kind: K, callback: (...args: EventArguments[K]) => void, target?: unknown): void {
		this.ownListeners.add(kind, callback, { target, once: true });
	}

	off<K extends EventKind>(
		kind: K,
		callback?: (...args: EventArguments[K]) => void,
		target?: unknown,
		capture?: boolean,
	): void {
		this.listeners?.remove(kind, callback, target, capture);
	}

	targetOff(target: unknown): void {
		this.listeners?.removeTarget(target);
	}

	hasListener(kind: EventKind): boolean {
		return this.listeners?.has(kind) ?? false;
	}

	/** Calls the listeners of this node. Other nodes do not get the event. */
	emit<K extends EventKind>(kind: K, ...args: EventArguments[K]): void {
		this.listeners?.call(kind, args);
	}

	/** Calls the listeners that were added with this value of `capture`. Only for `dispatchThroughTree`. */
	callListeners(event: NodeEvent, capture: boolean): void {
		this.listeners?.call(event.kind, [event], capture);
	}

	/**
	 * Sends a touch or wheel event to this node and its ancestors. Code can replace this method on a single node to
	 * filter the node's events.
	 */
	dispatch(event: NodeEvent): void {
		dispatchThroughTree(this, event);
	}

	/**
	 * Returns whether a point in world coordinates is inside this node or on its edge. Code can replace this method on a
	 * single node, for example to enlarge the touch area.
	 */
	hitTest(point: Point): boolean {
		return isOverNode(this, point);
	}

	protected scaleChanged(): void {
		this.listeners?.call("scale-changed", []);
	}

	// ---- private helpers

	private get ownListeners(): Listeners {
		this.listeners ??= new Listeners(() => `"${this.path}"`);
		return this.listeners;
	}

	private insertChild(child: Node, index: number): void {
		(this.children as Node[]).splice(index, 0, child);
		this.mark(Change.Children);
	}

	private removeChild(child: Node): void {
		const index = this.children.indexOf(child);
		if (index >= 0) (this.children as Node[]).splice(index, 1);
		this.mark(Change.Children);
	}

	private updateLive(): void {
		const shouldLive = this.isSwitchedOn && (this.parentNode?.isLive ?? false);
		if (shouldLive === this.isLive) return;

		if (shouldLive) engine.life.activate(this);
		else engine.life.deactivate(this);
	}

	private forget(): void {
		this.isDestroyed = true;
		this.parentNode = null;
		this.listeners?.removeAll();
		engine.forget(this);
	}
}
