import type { Component } from "./Component";
import { rulesOf } from "./Component";

export type FrameHook = "update" | "animate" | "lateUpdate" | "arrange";

/**
 * Calls a frame hook, such as `update`, on all components in the list. Components with a lower `executionOrder` come
 * first.
 */
export class HookList {
	private components: (Component | null)[] = [];
	/** Components that will join the list at the next call of `run`. */
	private added: Component[] = [];
	private hasGaps = false;

	/**
	 * `call` must call the hook directly, such as `component.update?.(dt)`, because this is faster than
	 * `component[hook]`.
	 */
	constructor(
		private readonly hook: FrameHook,
		private readonly call: (component: Component, dt: number) => void,
		private readonly failed: (component: Component, error: unknown) => void,
	) {}

	add(component: Component): void {
		if (component[this.hook]) this.added.push(component);
	}

	remove(component: Component): void {
		if (!component[this.hook]) return;

		const addedIndex = this.added.indexOf(component);
		if (addedIndex >= 0) {
			this.added.splice(addedIndex, 1);
			return;
		}
		const index = this.components.indexOf(component);
		if (index < 0) return;

		this.components[index] = null;
		this.hasGaps = true;
	}

	run(dt: number): void {
		this.updateList();
		const { components, call } = this;
		let index = 0;
		// A single `try` around many calls is faster than a `try` for each call. After an error the loop continues with the
		// next component.
		while (index < components.length) {
			try {
				for (; index < components.length; index++) {
					const component = components[index];
					if (component !== null) call(component, dt);
				}
			} catch (error) {
				const component = components[index++];
				if (component) this.failed(component, error);
			}
		}
	}

	private updateList(): void {
		if (this.hasGaps) {
			this.components = this.components.filter((component) => component !== null);
			this.hasGaps = false;
		}
		if (this.added.length === 0) return;

		const isSorted = this.added.every((component) => orderOf(component) === 0) && this.isLastOrderAtMost(0);
		this.components.push(...this.added);
		this.added = [];
		if (!isSorted) this.components.sort((a, b) => orderOf(a) - orderOf(b));
	}

	private isLastOrderAtMost(order: number): boolean {
		return orderOf(this.components.at(-1) ?? null) <= order;
	}
}

function orderOf(component: Component | null): number {
	return component ? (rulesOf(component).executionOrder ?? 0) : Number.NEGATIVE_INFINITY;
}
