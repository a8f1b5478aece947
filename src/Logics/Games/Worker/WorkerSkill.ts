import { Get } from "@/Core/MVVM/MVCS/MVCS";
import {
	type Amount,
	type EnumBuild,
	EnumSystem,
	EnumWorkerSkillType,
	TBuildingItem,
	TItem,
	TMonster,
	TQuality,
	TWorkerSkill,
	TWorkerSkillLevel,
	type TWorkerSkillLevelRow,
	type TWorkerSkillRow,
} from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { Level } from "@/Logics/Commons/Level";
import { M_Global } from "@/Logics/MVCS/Model/M_Global";
import { M_Skill } from "@/Logics/MVCS/Model/M_Skill";
import type { BaseWorkerItem } from "./BaseWorkerItem";
import { WorkerMonsterItem } from "./WorkerMonsterItem";
import { WorkerNormalItem } from "./WorkerNormalItem";

/** `range_id` of a skill that only works for the building where the worker is employed. */
const OWN_BUILDING = 2;

/** Level and experience of a skill. */
export class WorkSKillLevel extends Level {}

/** Skill of a worker. The first skill makes the worker's product. All other skills give bonuses. */
export class WorkerSkill {
	readonly config: TWorkerSkillRow;
	/** Table row for the skill's level, or for level 1 if the worker is not hired. */
	lvConfig: TWorkerSkillLevelRow;
	/** Product that the skill makes. Null if the skill makes no product. */
	readonly item: BaseWorkerItem | null;
	/** Level of the skill. Null if the worker is not hired. */
	lv: WorkSKillLevel | null = null;

	constructor(
		skillId: number,
		level: readonly [lv: number, exp: number] | undefined,
		/** Item id of the worker's fragments. */
		readonly pointId: number,
		/** Id of the building where the worker can be employed. */
		readonly buildId: EnumBuild,
		readonly quality: number,
	) {
		this.config = TWorkerSkill.row(skillId);
		this.lvConfig = rowOfLevel(1);
		this.item = this.InitItem(buildId);
		this.UpdateSkill(level);
	}

	get Item(): BaseWorkerItem | null {
		return this.item;
	}

	get Icon(): string {
		return this.config.icon;
	}

	get PointIcon(): string {
		return TItem.getConfig(this.pointId)?.icon ?? "";
	}

	get PointCount(): number {
		return Get(M_Global).GetItemCount(this.pointId);
	}

	/** Price of the next level: jade tokens at low levels, gold at high levels. */
	get needGold(): Amount {
		return this.lvConfig.lvup_cost[this.quality - 1];
	}

	get needPoint(): number {
		return this.lvConfig.need_exp;
	}

	/** True if the skill has not reached the last level. */
	get hasNext(): boolean {
		return this.lvConfig.id < TWorkerSkillLevel.count;
	}

	get CanLevleUp(): boolean {
		return (
			this.hasNext && CommonHelper.SystemISLock(EnumSystem.eWorker) && CommonHelper.CheckIsEnoughItem(...this.needGold)
		);
	}

	get QualityImg(): string {
		return TQuality.getConfig(this.config.quality)?.icon ?? "";
	}

	/** True if the skill only works in the worker's building, not in the whole town. */
	get isOwn(): boolean {
		return this.config.range_id === OWN_BUILDING;
	}

	get LvStr(): string {
		return this.lv?.LvStr ?? "";
	}

	get NextLvStr(): string {
		return `Lv.${(this.lv?.lv ?? 1) + 1}`;
	}

	/** Bonus of the skill in percent, or the number of additional units in a batch. */
	get skillVal(): number {
		return this.valueIn(this.lvConfig);
	}

	get skillType(): EnumWorkerSkillType {
		return this.config.type;
	}

	InitItem(buildId: EnumBuild): BaseWorkerItem | null {
		const { type, args1, item_id } = this.config;
		if (type === EnumWorkerSkillType.eItem) {
			return new WorkerNormalItem(TBuildingItem.row(args1), buildId, item_id);
		}
		if (type === EnumWorkerSkillType.eMonster) {
			return new WorkerMonsterItem(TMonster.row(args1), buildId);
		}
		return null;
	}

	UpdateSkill(level: readonly [lv: number, exp: number] | undefined): void {
		if (!level) return;

		this.lv ??= new WorkSKillLevel(0);
		[this.lv.lv, this.lv.exp] = level;
		this.lvConfig = rowOfLevel(this.lv.lv);
		this.lv.needUpgradeExp = this.lvConfig.need_exp;
		this.UpdateItem();
	}

	/** Updates the product's level and price. Skills of the building add levels to the product. */
	UpdateItem(): void {
		if (!this.lv || !this.item) return;

		const level = this.lv.lv + Get(M_Skill).GetBuildSkillItemLv(this.buildId);
		this.item.Price = 1 + this.valueIn(rowOfLevel(level)) / 100;
		this.item.lv.lv = level;
	}

	/** Returns the description of the skill, for its current level or for the given level. */
	getDes(level?: number): string {
		const value = level === undefined ? this.skillVal : this.valueIn(rowOfLevel(level));
		return this.config.desc.replace("\\n", "\n").replace("%s", String(value));
	}

	private valueIn(row: TWorkerSkillLevelRow): number {
		return row[`price_coe_${this.config.args2}`] || 0;
	}
}

/** Returns the table row of a level. Returns the last row for higher levels, which bonuses make possible. */
function rowOfLevel(level: number): TWorkerSkillLevelRow {
	return TWorkerSkillLevel.row(Math.min(Math.max(1, Math.trunc(level)), TWorkerSkillLevel.count));
}
