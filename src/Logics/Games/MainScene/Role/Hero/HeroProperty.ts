/*
 * Works out a hero's health, attack and speeds once from the table row, the level and global
 * settings; only the achievement bonus on walking speed is applied anew at each read.
 */
import { EnumConfig, THero, type THeroRow } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { RoleProperty } from "../Base/RoleProperty";

export class HeroProperty extends RoleProperty {
	constructor(tid: number, lv: number) {
		super(tid, lv);
		// Without a table row all three values are 0, so health and attack then come from the
		// level alone.
		const { hp = 0, attack = 0, attack_speed = 0 }: Partial<THeroRow> = THero.getConfig(tid) ?? {};
		const { GetTableConfig } = CommonHelper;
		this.mTotalHp = hp + lv * GetTableConfig(EnumConfig.hero_hp_add_coe);
		this.mAttackDamage = attack + lv * GetTableConfig(EnumConfig.hero_attack_add_coe);
		this.mAttackSpeed = attack_speed / 1000;
		this.mMoveSpeed = GetTableConfig(EnumConfig.hero_init_move_speed);
		this.CurHp = this.mTotalHp;
	}

	/** Walking speed with the bonuses of achievements, in design units per second. */
	override get RunMoveSpeed(): number {
		return this.mMoveSpeed * CommonHelper.HeroMoveSpeedMultiple();
	}
}
