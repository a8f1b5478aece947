import { logFailure } from "../Log";
import { engine } from "../Running";
import { Change } from "./Changes";
import type { Component, ComponentClass } from "./Component";
import { dispatchThroughTree } from "./Dispatch";
import type { Point } from "./Geometry";
import { Listeners } from "./Listeners";
import { NodeBody } from "./NodeBody";
import type { NodeEvent } from "./NodeEvent";
import type { NodeNotices, NoticeKind } from "./NodeNotices";
import { isOverNode } from "./Space";

let lastUuid = 0;

/** A named place in the scene graph. What it shows and does is up to its components. */
export class Node extends NodeBody {
	readonly uuid = ++lastUuid;
	readonly components: readonly Component[] = [];
	/** By index; siblings are drawn by `order` first. */
	readonly children: readonly Node[] = [];
	/** Active with all its ancestors, in the running scene. Kept by the life cycle. */
	isLive = false;
	/** The drawing side's counterpart of this node. */
	view: unknown = null;

	/** Read after a touch's start handlers have run: true keeps the touch from the nodes beneath. */
	swallow = true;
	/** How many enabled input blockers it has: one is enough to take every touch over the node. */
	blockers = 0;
	/** What lies outside this node's box cannot be touched either: set by masks that cut it off. */
	clipsTouches = false;
	/** A component of the parent made it for itself. It isn't cloned: the component's copy makes its own. */
	isMadeByParent = false;

	private parentNode: Node | null = null;
	private isSwitchedOn = true;
	private isDestroyed = false;
	private drawOrder = 0;
	private listeners: Listeners | null = null;

	constructor(public name = "") {
		super();
	}

	// ---- the tree

	get parent(): Node | null {
		return this.parentNode;
	}

	/** Keeps position, scale and angle as they are: they now count from the new parent. */
	setParent(parent: Node | null, index = parent?.children.length ?? 0): void {
		if (this.isDestroyed || parent === this.parentNode) return;
		if (parent?.isWithin(this)) {
			logFailure(`moving "${this.path}"`, new Error("a node cannot lie below itself"));
			return;
		}
		if (parent?.isDestroyed) parent = null;

		const before = this.parentNode;
		if (before) before.release(this);
		this.parentNode = parent;
		if (parent) parent.take(this, index);
		this.followParent();
	}

	addChild(child: Node): void {
		child.setParent(this);
	}

	/** Takes the node out of the tree and keeps all that belongs to it. */
	detach(): void {
		this.setParent(null);
	}

	get index(): number {
		return this.parentNode?.children.indexOf(this) ?? 0;
	}

	/** 0 is drawn first, beneath its siblings. Numbers past the end mean the last place. */
	set index(value: number) {
		const parent = this.parentNode;
		if (!parent) return;

		parent.release(this);
		parent.take(this, value);
	}

	moveToLast(): void {
		this.index = Number.POSITIVE_INFINITY;
	}

	/** Whole number; higher ones are drawn above lower ones, equal ones by index. */
	get order(): number {
		return this.drawOrder;
	}

	set order(value: number) {
		if (value === this.drawOrder) return;
		this.drawOrder = value;
		this.parentNode?.mark(Change.Children);
	}

	/** The children as they are drawn, the lowest first. */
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

	/** A direct child by name, or a node further down by the names on the way, joined by "/". Inactive ones are found too. */
	find(path: string): Node | null {
		let node: Node | undefined = this;
		for (const name of path.split("/")) {
			node = node.children.find((child) => child.name === name);
			if (!node) return null;
		}
		return node;
	}

	/** The names from the root down to here, for messages. */
	get path(): string {
		return this.parentNode ? `${this.parentNode.path}/${this.name}` : this.name;
	}

	/** Itself and all below, parents first, inactive ones too. */
	*subtree(): Generator<Node> {
		yield this;
		for (const child of this.children) yield* child.subtree();
	}

	// ---- life

	/** Its own switch; whether it is to be seen also depends on its ancestors. */
	get active(): boolean {
		return this.isSwitchedOn;
	}

	set active(value: boolean) {
		if (value === this.isSwitchedOn || this.isDestroyed) return;

		this.isSwitchedOn = value;
		this.parentNode?.mark(Change.Children);
		this.followParent();
	}

	get isValid(): boolean {
		return !this.isDestroyed;
	}

	/** Takes effect at once, for all below too. Everything done to it afterwards is harmless. */
	destroy(): void {
		if (this.isDestroyed) return;

		const nodes = [...this.subtree()];
		if (this.isLive) engine.life.deactivate(this);
		for (const node of nodes) {
			for (const component of [...node.components]) engine.life.destroy(component);
		}
		this.parentNode?.release(this);
		for (const node of nodes) node.forget();
	}

	// ---- components

	/** Loads and enables it within this call when the node is active. */
	addComponent<T extends Component>(type: new () => T, fill?: (component: T) => void): T {
		const present = (type as ComponentClass<T>).isSingle ? this.getComponent(type) : null;
		if (present) return present;

		for (const needed of (type as ComponentClass<T>).needs ?? []) {
			if (!this.getComponent(needed)) this.addComponent(needed);
		}
		const component = new type();
		this.attach(component);
		fill?.(component);
		if (this.isLive) engine.life.join(component);
		return component;
	}

	/** Puts a component on the node without a hook: for those who build nodes that are not active yet. */
	attach(component: Component): void {
		(component as { node: Node }).node = this;
		(this.components as Component[]).push(component);
		this.mark(Change.Content);
	}

	removeComponent(component: Component): void {
		const place = this.components.indexOf(component);
		if (place < 0) return;

		engine.life.destroy(component);
		(this.components as Component[]).splice(this.components.indexOf(component), 1);
		this.mark(Change.Content);
	}

	/** The first of the class or of a class derived from it. */
	getComponent<T extends Component>(type: ComponentClass<T>): T | null {
		for (const component of this.components) {
			if (component instanceof type) return component;
		}
		return null;
	}

	getComponents<T extends Component>(type: ComponentClass<T>): T[] {
		return this.components.filter((component): component is T => component instanceof type);
	}

	/** On this node and on all below, inactive ones too. */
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

	/** The same callback with the same target counts once. With `capture` it is called on a touch's way down to its target. */
	on<K extends NoticeKind>(
		kind: K,
		callback: (...args: NodeNotices[K]) => void,
		target?: unknown,
		capture = false,
	): void {
		this.ownListeners.add(kind, callback, { target, capture });
	}

	once<K extends NoticeKind>(kind: K, callback: (...args: NodeNotices[K]) => void, target?: unknown): void {
		this.ownListeners.add(kind, callback, { target, once: true });
	}

	off<K extends NoticeKind>(
		kind: K,
		callback?: (...args: NodeNotices[K]) => void,
		target?: unknown,
		capture?: boolean,
	): void {
		this.listeners?.remove(kind, callback, target, capture);
	}

	targetOff(target: unknown): void {
		this.listeners?.removeTarget(target);
	}

	hasListener(kind: NoticeKind): boolean {
		return this.listeners?.has(kind) ?? false;
	}

	/** Tells this node's own listeners and nobody else. */
	emit<K extends NoticeKind>(kind: K, ...args: NodeNotices[K]): void {
		this.listeners?.call(kind, args);
	}

	/** The listeners of one phase of a touch; see `Dispatch`. */
	callListeners(event: NodeEvent, capture: boolean): void {
		this.listeners?.call(event.kind, [event], capture);
	}

	/** Every event for this node comes through here, those that code sends too. An instance may replace it to filter them. */
	dispatch(event: NodeEvent): void {
		dispatchThroughTree(this, event);
	}

	/** Whether a point of the world is on this node, its edges included. An instance may replace it. */
	hitTest(point: Point): boolean {
		return isOverNode(this, point);
	}

	protected scaleChanged(): void {
		this.listeners?.call("scale-changed", []);
	}

	private get ownListeners(): Listeners {
		this.listeners ??= new Listeners(() => `"${this.path}"`);
		return this.listeners;
	}

	private take(child: Node, index: number): void {
		(this.children as Node[]).splice(index, 0, child);
		this.mark(Change.Children);
	}

	private release(child: Node): void {
		const place = this.children.indexOf(child);
		if (place >= 0) (this.children as Node[]).splice(place, 1);
		this.mark(Change.Children);
	}

	private followParent(): void {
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
