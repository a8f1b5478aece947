import { logFailure } from "../Log";
import type { Component } from "../Scene/Component";

/**
 * Method that a control calls, for example when the player taps a button. Prefabs define these calls. The method gets
 * two arguments: the argument of `run`, and `text`.
 */
export class PrefabCall {
	constructor(
		readonly component: Component,
		readonly operation: string,
		readonly text = "",
	) {}

	run(argument: unknown): void {
		const operation = (this.component as unknown as Record<string, unknown>)[this.operation];
		const name = `${this.operation} of ${this.component.name}`;
		try {
			if (typeof operation !== "function") throw new Error("there is no such method");
			operation.call(this.component, argument, this.text);
		} catch (error) {
			logFailure(`${name}, named in a prefab,`, error);
		}
	}
}
