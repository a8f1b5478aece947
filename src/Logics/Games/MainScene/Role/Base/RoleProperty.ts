/** A role's numbers for walking and fighting. The `Run` values are those that count; some of them grow with the town's skills. */
export abstract class RoleProperty {
	private mAttackTimer = 0;
	private mCurHp = 0;
	protected mTotalHp = 0;
	/** What one strike takes from the enemy. */
	protected mAttackDamage = 0;
	/** Seconds from strike to strike. */
	protected mAttackSpeed = 0;
	/** Pixels of the map in a second. */
	protected mMoveSpeed = 0;

	constructor(
		protected readonly mRoleTid: number,
		protected readonly mRoleLv: number,
	) {}

	get CurHp(): number {
		return this.mCurHp;
	}

	set CurHp(value: number) {
		this.mCurHp = Math.max(0, value);
	}

	/** How full the bar is, from 0 to 1. */
	get CurHpProgress(): number {
		return this.CurHp / this.RunTotalHp;
	}

	get InitTotalHp(): number {
		return this.mTotalHp;
	}

	get InitAttackDamage(): number {
		return this.mAttackDamage;
	}

	get InitAttackSpeed(): number {
		return this.mAttackSpeed;
	}

	get InitMoveSpeed(): number {
		return this.mMoveSpeed;
	}

	get RunTotalHp(): number {
		return this.mTotalHp;
	}

	get RunAttackDamage(): number {
		return this.mAttackDamage;
	}

	get RunAttackSpeed(): number {
		return this.mAttackSpeed;
	}

	get RunMoveSpeed(): number {
		return this.mMoveSpeed;
	}

	/** Once in every `RunAttackSpeed` seconds, the first time at the end of them. */
	CanAttack(dt: number): boolean {
		this.mAttackTimer += dt;
		if (this.mAttackTimer < this.RunAttackSpeed) return false;

		this.mAttackTimer = 0;
		return true;
	}

	ResetAttackTimer(): void {
		this.mAttackTimer = 0;
	}
}
