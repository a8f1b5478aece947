import { engine } from "@/Engine/Running";
import { EnumRoleFSMState } from "./EnumRoleFSMState";
import type { RoleFSMState } from "./RoleFSMState";

/** State machine of a hero or monster. */
export class RoleFSM {
	private mInitRoleFSM: RoleFSMState | null = null;
	private mActiveRoleFSM: RoleFSMState | null = null;
	private readonly mRoleFSMDic = new Map<EnumRoleFSMState, RoleFSMState>();

	get Name(): string {
		return "";
	}

	/** Current state. Undefined until the first state begins. */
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

	Update(dt: number): void {
		this.mActiveRoleFSM?.onUpdate(dt);
		this.Check();
	}

	/** Changes to another state if a transition allows this now. The first call only enters the initial state. */
	Check(): void {
		if (!this.mActiveRoleFSM) {
			if (this.mInitRoleFSM) this.ChangeFSMState(this.mInitRoleFSM.State);
			return;
		}
		const next = this.mActiveRoleFSM.CheckTransition();
		if (next !== EnumRoleFSMState.eNone) this.ChangeFSMState(next);
	}
}
