import { engine } from "@/Engine/Running";
import { EnumRoleFSMState } from "./EnumRoleFSMState";
import type { RoleFSMState } from "./RoleFSMState";

/** A role's state machine: one state is active from the first step on. */
export class RoleFSM {
	private mInitRoleFSM: RoleFSMState | null = null;
	private mActiveRoleFSM: RoleFSMState | null = null;
	private readonly mRoleFSMDic = new Map<EnumRoleFSMState, RoleFSMState>();

	get Name(): string {
		return "";
	}

	/** None before the first step. */
	get CurState(): EnumRoleFSMState | undefined {
		return this.mActiveRoleFSM?.State;
	}

	AddFSMState(state: RoleFSMState, isInit = false): void {
		this.mRoleFSMDic.set(state.State, state);
		if (isInit) this.mInitRoleFSM = state;
	}

	ChangeFSMState(id: EnumRoleFSMState): void {
		const state = this.mRoleFSMDic.get(id);
		if (!state) {
			engine.platform.console.warn(`找不到状态：${id}`);
			return;
		}
		this.mActiveRoleFSM?.onExit();
		this.mActiveRoleFSM = state;
		state.onEnter();
	}

	/** The active state may call back to a manager whose command changes it: then the new one is asked where to go on. */
	Update(dt: number): void {
		this.mActiveRoleFSM?.onUpdate(dt);
		this.Check();
	}

	/** Changes the state when a way is open; no time passes. The first check only enters the initial state. */
	Check(): void {
		if (!this.mActiveRoleFSM) {
			if (this.mInitRoleFSM) this.ChangeFSMState(this.mInitRoleFSM.State);
			return;
		}
		const next = this.mActiveRoleFSM.CheckTransition();
		if (next !== EnumRoleFSMState.eNone) this.ChangeFSMState(next);
	}
}
