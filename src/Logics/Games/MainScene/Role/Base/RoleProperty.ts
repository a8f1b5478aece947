/** Health, attack and speed of a role. `Init…` values are without bonuses, `Run…` values with bonuses. */
export abstract class RoleProperty {
	private mAttackTimer = 0;
	private mCurHp = 0;
	protected mTotalHp = 0;
	/** Health that one attack takes from the enemy. */
	protected mAttackDamage = 0;
	/** Time between two attacks, in seconds. */
	protected mAttackSpeed = 0;
	/** Walking speed without bonuses, in design units per second. */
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

	/** Share of the health that is left, from 0 to 1. */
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

	/** Advances the attack timer by `dt` seconds. Returns whether the next attack is due. */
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
