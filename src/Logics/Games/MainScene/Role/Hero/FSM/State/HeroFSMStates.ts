import { EnumRoleFSMState } from "../../../Base/FSM/EnumRoleFSMState";
import {
	RoleFSMState_Attack,
	RoleFSMState_Idle,
	RoleFSMState_Move,
	RoleFSMState_Walk,
} from "../../../Base/FSM/RoleFSMStates";

export class HeroFSMState_Init extends RoleFSMState_Idle {
	override readonly State = EnumRoleFSMState.eInit;
}

export class HeroFSMState_Idle extends RoleFSMState_Idle {
	override readonly State: EnumRoleFSMState = EnumRoleFSMState.eIdle;
}

export class HeroFSMState_LeaveResort extends RoleFSMState_Move {
	override readonly State = EnumRoleFSMState.eLeaveResort;
}

export class HeroFSMState_TravelToBuilding extends RoleFSMState_Move {
	override readonly State = EnumRoleFSMState.eTravelToBuilding;
}

/** State of a hero who stands at a building's door and waits to be let in. */
export class HeroFSMState_ReadyEnterBuilding extends HeroFSMState_Idle {
	override readonly State = EnumRoleFSMState.eReadyEnterBuilding;
}

/** State of a hero who is inside a store. The hero is invisible there. */
export class HeroFSMState_EnterBuilding extends RoleFSMState_Move {
	override readonly State = EnumRoleFSMState.eEnterBuilding;

	override onEnter(): void {
		this.mRoleControl.HideBehavior();
	}

	override onExit(): void {
		this.mRoleControl.ShowBehavior();
	}
}

export class HeroFSMState_LineUp extends RoleFSMState_Idle {
	override readonly State = EnumRoleFSMState.eLineUp;

	override onUpdate(dt: number): void {
		this.mRoleControl.Wait(dt);
	}
}

export class HeroFSMState_TravelToMonsterArena extends RoleFSMState_Move {
	override readonly State = EnumRoleFSMState.eTravelToMonsterArena;
}

/** State of a hero who walks about the arena and waits for a free monster. */
export class HeroFSMState_Walk extends RoleFSMState_Walk {
	override readonly State = EnumRoleFSMState.eWalk;
}

export class HeroFSMState_GotoBattle extends RoleFSMState_Move {
	override readonly State = EnumRoleFSMState.eGoToBattle;
}

export class HeroFSMState_ReadyBattle extends RoleFSMState_Idle {
	override readonly State = EnumRoleFSMState.eReadyBattle;
}

export class HeroFSMState_Battle extends RoleFSMState_Attack {
	override readonly State = EnumRoleFSMState.eBattle;
}

export class HeroFSMState_StopBattle extends RoleFSMState_Idle {
	override readonly State = EnumRoleFSMState.eStopBattle;
}
