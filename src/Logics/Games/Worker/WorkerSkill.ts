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

/** `range_id` of a skill that counts only where its worker works. */
const OWN_BUILDING = 2;

/** The level and experience of a skill. */
export class WorkSKillLevel extends Level {}

/** One skill of one worker. The first skill of most workers makes something: its level makes the price. */
export class WorkerSkill {
	readonly config: TWorkerSkillRow;
	/** The row of the skill's level; of level 1 as long as the worker isn't hired. */
	lvConfig: TWorkerSkillLevelRow;
	/** What it makes, if it makes something. */
	readonly item: BaseWorkerItem | null;
	/** Only of a hired worker. */
	lv: WorkSKillLevel | null = null;

	constructor(
		skillId: number,
		level: readonly [lv: number, exp: number] | undefined,
		/** The worker's fragment. */
		readonly pointId: number,
		/** The building that the worker is made for. */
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

	/** The price of the next level. */
	get needGold(): Amount {
		return this.lvConfig.lvup_cost[this.quality - 1];
	}

	get needPoint(): number {
		return this.lvConfig.need_exp;
	}

	/** There is a level above its own. */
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

	/** It counts only where the worker works, not for the whole town. */
	get isOwn(): boolean {
		return this.config.range_id === OWN_BUILDING;
	}

	get LvStr(): string {
		return this.lv?.LvStr ?? "";
	}

	get NextLvStr(): string {
		return `Lv.${(this.lv?.lv ?? 1) + 1}`;
	}

	/** In per cent; for counts the number itself. */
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

	/** Skills of the building make its products as good as some levels more. */
	UpdateItem(): void {
		if (!this.lv || !this.item) return;

		const level = this.lv.lv + Get(M_Skill).GetBuildSkillItemLv(this.buildId);
		this.item.Price = 1 + this.valueIn(rowOfLevel(level)) / 100;
		this.item.lv.lv = level;
	}

	/** What the skill does, at its own level or at another. */
	getDes(level?: number): string {
		const value = level === undefined ? this.skillVal : this.valueIn(rowOfLevel(level));
		return this.config.desc.replace("\\n", "\n").replace("%s", String(value));
	}

	private valueIn(row: TWorkerSkillLevelRow): number {
		return row[`price_coe_${this.config.args2}`] || 0;
	}
}

/** Bonus levels can lead past the table's end, and a damaged save anywhere; the nearest row then holds. */
function rowOfLevel(level: number): TWorkerSkillLevelRow {
	return TWorkerSkillLevel.row(Math.min(Math.max(1, Math.trunc(level)), TWorkerSkillLevel.count));
}
