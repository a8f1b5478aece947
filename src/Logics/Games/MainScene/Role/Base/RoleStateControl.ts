import type { Point } from "@/Engine/Scene/Geometry";
import type { Role } from "./Role";

/** So near to a place of its way, on each axis, a role has reached it. */
const REACH = 5;

/** Through this the states move their role, let it wait, strike and show itself. */
export class RoleStateControl {
	/** Written anew at each step: roles walk in every frame. */
	private readonly mDirection: Point = { x: 0, y: 0 };
	private readonly mStep: Point = { x: 0, y: 0 };

	constructor(private readonly mRole: Role) {}

	/** Calls back in the step in which the time runs out. */
	Wait(dt: number): void {
		const { time } = this.mRole.Black;
		if (time.IsTimeOut) return;

		time.Timer -= dt;
		if (time.IsTimeOut) time.timeOutCb?.();
	}

	/** One step along the way. At its end it calls back and stays. */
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

	/** Strikes whenever it is time to. */
	Attack(dt: number): void {
		const { Black, Property } = this.mRole;
		if (Black.attack.isAttacking && Property.CanAttack(dt)) this.PlayAni_Attack();
	}

	PlayAni_Idle(): void {
		this.mRole.Behavior?.PlayAni_Idle();
	}

	/** His steps are as fast as he is. */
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
		return Math.abs(WorldPos.x - x) < REACH && Math.abs(WorldPos.y - y) < REACH;
	}

	/** Never beyond the place: after a long frame the role would turn round and miss it again and again. */
	private stepTowards(place: Point, dt: number): void {
		const { mDirection, mStep, mRole } = this;
		const x = place.x - mRole.WorldPos.x;
		const y = place.y - mRole.WorldPos.y;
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
