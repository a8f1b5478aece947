import { Util_Random } from "@/Utils/Util_Random";
import { RoleFSMState } from "./RoleFSMState";

/** State in which a role stands still. */
export abstract class RoleFSMState_Idle extends RoleFSMState {
	override onEnter(): void {
		this.mRoleControl.PlayAni_Idle();
	}
}

/** State in which a role walks along its path. */
export abstract class RoleFSMState_Move extends RoleFSMState {
	override onEnter(): void {
		this.mRoleControl.PlayAni_Move();
	}

	override onUpdate(dt: number): void {
		this.mRoleControl.Move(dt);
	}
}

/** State in which a role stands still and attacks. */
export abstract class RoleFSMState_Attack extends RoleFSMState {
	override onEnter(): void {
		this.mRoleControl.PlayAni_Idle();
	}

	override onUpdate(dt: number): void {
		this.mRoleControl.Attack(dt);
	}
}

export abstract class RoleFSMState_Die extends RoleFSMState {
	override onEnter(): void {
		this.mRoleControl.PlayAni_Die();
	}
}

/** State in which a role walks about the arena, with short pauses. The role's waiting time counts down. */
export abstract class RoleFSMState_Walk extends RoleFSMState {
	private mIsMove = true;
	/** Time for which the role walks before a pause, in seconds. */
	private readonly mMoveLimitTime = 1.5;
	/** Time until the next change between walk and pause, in seconds. */
	private mTimer = 0;

	/** Continues the walk or the pause that another state has interrupted. */
	override onEnter(): void {
		if (this.mTimer > 0) this.playCurrentAnimation();
	}

	override onUpdate(dt: number): void {
		this.mRoleControl.Wait(dt);
		this.mTimer -= dt;
		if (this.mTimer <= 0) this.switchMoveAndPause();
		if (this.mIsMove) this.mRoleControl.Move(dt);
	}

	private switchMoveAndPause(): void {
		this.mIsMove = !this.mIsMove;
		this.mTimer = this.mIsMove ? this.mMoveLimitTime : Util_Random.RangeFloat(0.5, 1);
		this.playCurrentAnimation();
	}

	private playCurrentAnimation(): void {
		if (this.mIsMove) this.mRoleControl.PlayAni_Move();
		else this.mRoleControl.PlayAni_Idle();
	}
}
