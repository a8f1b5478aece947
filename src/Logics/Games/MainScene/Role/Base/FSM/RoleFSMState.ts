import { engine } from "@/Engine/Running";
import type { RoleStateControl } from "../RoleStateControl";
import { EnumRoleFSMState } from "./EnumRoleFSMState";
import { RoleFSMTransition } from "./RoleFSMTransition";

/** State of a hero or monster, with the transitions to other states. */
export abstract class RoleFSMState {
	private readonly mTransitionList: RoleFSMTransition[] = [];

	constructor(protected readonly mRoleControl: RoleStateControl) {}

	abstract readonly State: EnumRoleFSMState;

	/**
	 * Adds a transition to another state. The role takes the first transition whose condition is true. With `inverted`,
	 * the condition must be false.
	 */
	AddTransition(next: EnumRoleFSMState, condition?: () => boolean, inverted = false): this {
		if (this.mTransitionList.some(({ NextState }) => NextState === next)) {
			engine.platform.console.error(`${this.State}重复添加状态转换类${next}`);
		} else {
			this.mTransitionList.push(new RoleFSMTransition(next, condition, inverted));
		}
		return this;
	}

	/** Returns the state that the role must enter next, or `eNone` if the role must stay in this state. */
	CheckTransition(): EnumRoleFSMState {
		for (const transition of this.mTransitionList) {
			if (transition.IsValid) return transition.NextState;
		}
		return EnumRoleFSMState.eNone;
	}

	onEnter(): void {}

	onUpdate(_dt: number): void {}

	onExit(): void {}
}
