import { engine } from "@/Engine/Running";
import type { RoleStateControl } from "../RoleStateControl";
import { EnumRoleFSMState } from "./EnumRoleFSMState";
import { RoleFSMTransition } from "./RoleFSMTransition";

/** One thing that a role does, and the ways that lead on from it. It decides nothing: the blackboard does. */
export abstract class RoleFSMState {
	private readonly mTransitionList: RoleFSMTransition[] = [];

	constructor(protected readonly mRoleControl: RoleStateControl) {}

	abstract readonly State: EnumRoleFSMState;

	/** Those added first are tried first. */
	AddTransition(next: EnumRoleFSMState, condition?: () => boolean, inverted = false): this {
		if (this.mTransitionList.some(({ NextState }) => NextState === next)) {
			engine.platform.console.error(`${this.State}重复添加状态转换类${next}`);
		} else {
			this.mTransitionList.push(new RoleFSMTransition(next, condition, inverted));
		}
		return this;
	}

	/** Where the first open way leads; `eNone`: the role goes on as it is. */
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
