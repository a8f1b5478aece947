/*
 * Binds the shared role states to the state ids that `MonsterFSM` uses in its transitions. Going
 * to a battle reuses the general move state, and waiting there reuses the idle state.
 */
import { engine } from "@/Engine/Running";
import { EnumRoleFSMState } from "../../../Base/FSM/EnumRoleFSMState";
import {
	RoleFSMState_Attack,
	RoleFSMState_Die,
	RoleFSMState_Idle,
	RoleFSMState_Move,
	RoleFSMState_Walk,
} from "../../../Base/FSM/RoleFSMStates";

/** State of a monster that walks about and waits for a fight. */
export class MonsterFSMState_Walk extends RoleFSMState_Walk {
	override readonly State = EnumRoleFSMState.eWalk;
}

export class MonsterFSMState_GotoBattle extends RoleFSMState_Move {
	override readonly State = EnumRoleFSMState.eGoToBattle;
}

export class MonsterFSMState_ReadyBattle extends RoleFSMState_Idle {
	override readonly State = EnumRoleFSMState.eReadyBattle;
}

export class MonsterFSMState_Battle extends RoleFSMState_Attack {
	override readonly State = EnumRoleFSMState.eBattle;
}

export class MonsterFSMState_Die extends RoleFSMState_Die {
	override readonly State = EnumRoleFSMState.eDie;

	override onEnter(): void {
		engine.platform.console.log("怪物死亡");
		// Entering death still relies on the shared state; without this call only the log line
		// would remain.
		super.onEnter();
	}
}
