import { EnumConfig, TMonster, type TMonsterRow } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { RoleProperty } from "../Base/RoleProperty";

/** Health, attack and speed of a monster. They do not depend on the monster's level. */
export class MonsterProperty extends RoleProperty {
	constructor(tid: number, lv: number) {
		super(tid, lv);
		const { hp = 0, attack = 0, attack_speed = 0 }: Partial<TMonsterRow> = TMonster.getConfig(tid) ?? {};
		this.mTotalHp = hp;
		this.mAttackDamage = attack;
		this.mAttackSpeed = attack_speed / 1000;
		this.mMoveSpeed = CommonHelper.GetTableConfig(EnumConfig.monster_move_speed);
		this.CurHp = hp;
	}
}
