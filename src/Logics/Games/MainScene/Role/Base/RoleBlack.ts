import type { Point } from "@/Engine/Scene/Geometry";

/** Data with which the `Do…` methods tell the state machine what a hero or monster must do. */
export class RoleBlack {
	readonly move = new BlackMove();
	readonly attack = new BlackAttack();
	readonly die = new BlackDie();
	readonly time = new BlackTime();
}

/** Path that a role walks. Its points are map positions (see `MapMgr`). */
export class BlackMove {
	private mPathPosArrayIndex = 0;
	private mPathPosArray: readonly Point[] = [];
	/** True if the role starts the path again after its last point. */
	isCycle = false;
	reachCb: (() => void) | null = null;

	get PathPosArray(): readonly Point[] {
		return this.mPathPosArray;
	}

	/** Replaces the path. The role walks to the first point of the new path next. */
	set PathPosArray(path: readonly Point[]) {
		this.mPathPosArray = path;
		this.mPathPosArrayIndex = 0;
	}

	get PathPosArrayIndex(): number {
		return this.mPathPosArrayIndex;
	}

	set PathPosArrayIndex(index: number) {
		this.mPathPosArrayIndex = this.isCycle ? index % this.mPathPosArray.length : index;
	}

	/** True if the role is at the end of its path or has no path. */
	get IsMoveToTarget(): boolean {
		return this.mPathPosArrayIndex >= this.mPathPosArray.length;
	}
}

export class BlackAttack {
	/** Uid of the enemy. 0 if the role has no enemy. */
	attackTargetUid = 0;
	isAttacking = false;
	/** Called at the moment when an attack hits. */
	attackCb: (() => void) | null = null;
}

export class BlackDie {
	isDie = false;
	/** Called when the death animation is over. */
	dieCb: (() => void) | null = null;
}

export class BlackTime {
	/** Time left to wait, in seconds. Counts down only in the states `eLineUp` and `eWalk`. */
	Timer = 0;
	timeOutCb: (() => void) | null = null;

	get IsTimeOut(): boolean {
		return this.Timer <= 0;
	}
}
