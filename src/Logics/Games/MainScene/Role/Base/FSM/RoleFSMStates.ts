import { Util_Random } from "@/Utils/Util_Random";
import { RoleFSMState } from "./RoleFSMState";

/** Stands. */
export abstract class RoleFSMState_Idle extends RoleFSMState {
	override onEnter(): void {
		this.mRoleControl.PlayAni_Idle();
	}
}

/** Follows its way. */
export abstract class RoleFSMState_Move extends RoleFSMState {
	override onEnter(): void {
		this.mRoleControl.PlayAni_Move();
	}

	override onUpdate(dt: number): void {
		this.mRoleControl.Move(dt);
	}
}

/** Stands and strikes. */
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

/** Strolls: walks and pauses in turn, while its waiting time runs out. Who comes back goes on where he left off. */
export abstract class RoleFSMState_Walk extends RoleFSMState {
	private mIsMove = true;
	/** Seconds. */
	private readonly mMoveLimitTime = 1.5;
	/** Until the next change. */
	private mTimer = 0;

	/** Whatever it did elsewhere, it must not glide along standing. */
	override onEnter(): void {
		if (this.mTimer > 0) this.showPace();
	}

	override onUpdate(dt: number): void {
		this.mRoleControl.Wait(dt);
		this.mTimer -= dt;
		if (this.mTimer <= 0) this.changePace();
		if (this.mIsMove) this.mRoleControl.Move(dt);
	}

	private changePace(): void {
		this.mIsMove = !this.mIsMove;
		this.mTimer = this.mIsMove ? this.mMoveLimitTime : Util_Random.RangeFloat(0.5, 1);
		this.showPace();
	}

	private showPace(): void {
		if (this.mIsMove) this.mRoleControl.PlayAni_Move();
		else this.mRoleControl.PlayAni_Idle();
	}
}
