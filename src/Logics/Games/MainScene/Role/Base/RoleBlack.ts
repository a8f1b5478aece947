import type { Point } from "@/Engine/Scene/Geometry";

/** What a role's commands write and its state machine reads. */
export class RoleBlack {
	readonly move = new BlackMove();
	readonly attack = new BlackAttack();
	readonly die = new BlackDie();
	readonly time = new BlackTime();
}

/** The way that a role walks, in places of the map. */
export class BlackMove {
	private mPathPosArrayIndex = 0;
	private mPathPosArray: readonly Point[] = [];
	/** After the last place the first comes again. */
	isCycle = false;
	reachCb: (() => void) | null = null;

	get PathPosArray(): readonly Point[] {
		return this.mPathPosArray;
	}

	/** The role begins at the first place. */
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

	/** Also without any way. */
	get IsMoveToTarget(): boolean {
		return this.mPathPosArrayIndex >= this.mPathPosArray.length;
	}
}

export class BlackAttack {
	/** 0: nobody. */
	attackTargetUid = 0;
	isAttacking = false;
	/** At the moment when a strike lands. */
	attackCb: (() => void) | null = null;
}

export class BlackDie {
	isDie = false;
	/** When its death has been shown. */
	dieCb: (() => void) | null = null;
}

export class BlackTime {
	/** Seconds that are left; it runs only in states that wait. */
	Timer = 0;
	timeOutCb: (() => void) | null = null;

	get IsTimeOut(): boolean {
		return this.Timer <= 0;
	}
}
