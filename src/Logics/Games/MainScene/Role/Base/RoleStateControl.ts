import type { Point } from "@/Engine/Scene/Geometry";
import type { Role } from "./Role";

/** Tolerance for reaching a point of a path, on each axis, in design units. */
const REACHED_DISTANCE = 5;

/** Actions of a role that its states use, for example walking, waiting and attacking. */
export class RoleStateControl {
	/** `mDirection` and `mStep` are reused, so that walking roles create no new objects in each frame. */
	private readonly mDirection: Point = { x: 0, y: 0 };
	private readonly mStep: Point = { x: 0, y: 0 };

	constructor(private readonly mRole: Role) {}

	/** Counts down the waiting time. Calls `timeOutCb` once, when the time is over. */
	Wait(dt: number): void {
		const { time } = this.mRole.Black;
		if (time.IsTimeOut) return;

		time.Timer -= dt;
		if (time.IsTimeOut) time.timeOutCb?.();
	}

	/** Moves the role one step along its path. Calls `reachCb` once, at the end of the path. */
	Move(dt: number): void {
		const { move } = this.mRole.Black;
		if (move.IsMoveToTarget) return;

		if (this.isAt(move.PathPosArray[move.PathPosArrayIndex])) {
			move.PathPosArrayIndex++;
			if (move.IsMoveToTarget) {
				move.reachCb?.();
				return;
			}
		}
		this.stepTowards(move.PathPosArray[move.PathPosArrayIndex], dt);
	}

	/** Plays an attack if the role is fighting and its next attack is due. */
	Attack(dt: number): void {
		const { Black, Property } = this.mRole;
		if (Black.attack.isAttacking && Property.CanAttack(dt)) this.PlayAni_Attack();
	}

	PlayAni_Idle(): void {
		this.mRole.Behavior?.PlayAni_Idle();
	}

	/** Plays the walking animation at a speed that fits the role's walking speed. */
	PlayAni_Move(): void {
		const { Behavior, Property } = this.mRole;
		if (Behavior) Behavior.PlayAni_Move(Property.RunMoveSpeed / Property.InitMoveSpeed);
	}

	PlayAni_Attack(): void {
		this.mRole.Behavior?.PlayAni_Attack(this.mRole.Black.attack.attackCb);
	}

	PlayAni_Die(): void {
		this.mRole.Behavior?.PlayAni_Die(this.mRole.Black.die.dieCb);
	}

	ShowBehavior(): void {
		if (this.mRole.Behavior) this.mRole.Behavior.node.active = true;
	}

	HideBehavior(): void {
		if (this.mRole.Behavior) this.mRole.Behavior.node.active = false;
	}

	private isAt({ x, y }: Point): boolean {
		const { WorldPos } = this.mRole;
		return Math.abs(WorldPos.x - x) < REACHED_DISTANCE && Math.abs(WorldPos.y - y) < REACHED_DISTANCE;
	}

	/** Moves the role towards a point of its path, but never beyond this point. */
	private stepTowards(target: Point, dt: number): void {
		const { mDirection, mStep, mRole } = this;
		const x = target.x - mRole.WorldPos.x;
		const y = target.y - mRole.WorldPos.y;
		const distance = Math.sqrt(x * x + y * y);
		if (distance === 0) return;

		const step = Math.min(distance, mRole.Property.RunMoveSpeed * dt);
		mDirection.x = x / distance;
		mDirection.y = y / distance;
		mStep.x = mDirection.x * step;
		mStep.y = mDirection.y * step;
		mRole.SetBehaviorDetailPos(mStep, mDirection);
	}
}
