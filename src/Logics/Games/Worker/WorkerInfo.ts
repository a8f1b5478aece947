import { Get } from "@/Core/MVVM/MVCS/MVCS";
import {
	type Amount,
	type EnumBuild,
	EnumSystem,
	TBuilding,
	TItem,
	TWorker,
	TWorkerLevel,
	type TWorkerRow,
} from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { Item } from "@/Logics/Commons/Item";
import { Level } from "@/Logics/Commons/Level";
import { SkillBuffInfo } from "@/Logics/Games/Skill/SkillBuffInfo";
import type { StorageData_Worker } from "@/Logics/Managers/NetManager/NetDataStructure";
import { M_Global } from "@/Logics/MVCS/Model/M_Global";
import type { BaseWorkerItem } from "./BaseWorkerItem";
import { WorkerSkill } from "./WorkerSkill";

type SkillLevels = StorageData_Worker["skillLvs"];

/** A worker of the town, hired or not. */
export class WorkerInfo {
	id = 0;
	/** Missing only when the worker stands in no table. */
	config!: TWorkerRow;
	quality = 0;
	/** Given once for hiring. */
	reward!: Item;
	/** The reward waits to be taken. */
	hasReward = true;
	/** Hired. */
	isLock = false;
	/** The building where the worker works; 0: none. */
	storeId = 0;
	/** Only of a hired worker, like the two sums of skills. */
	lv: Level | null = null;
	skills: WorkerSkill[] = [];
	/** What the skills do for the whole town. */
	globalSkill: SkillBuffInfo | null = null;
	/** What they do for the building where the worker works. */
	ownSkill: SkillBuffInfo | null = null;

	constructor(workerId: number, record?: StorageData_Worker) {
		const row = TWorker.getConfig(workerId);
		if (!row) {
			engine.platform.console.error("职员数据出错,有错误职员id:", workerId, record);
			return;
		}
		this.id = row.id;
		this.config = row;
		this.quality = row.quality;
		this.reward = new Item(...row.unlock_reward);
		this.hasReward = record?.hasReward ?? false;
		this.isLock = record !== undefined;
		this.storeId = record?.storeId ?? 0;
		this.InitSkills(row.worker_skill_id, record?.skillLvs ?? []);
		if (record) this.UpdateLv(record.lv, record.exp);
	}

	get buildType(): EnumBuild {
		return this.config.building_id;
	}

	get buildName(): string {
		return TBuilding.getConfig(this.buildType)?.name ?? "";
	}

	get buildIcon(): string {
		return TBuilding.getConfig(this.buildType)?.icon ?? "";
	}

	get LvStr(): string {
		return this.lv?.LvStr ?? "";
	}

	get HeadIcon(): string {
		return iconOf(this.config.item_id);
	}

	/** The portrait. */
	get Lihui(): string {
		return this.config.worker_painting;
	}

	get Icon(): string {
		return this.config.worker_body_icon;
	}

	get Debris_Icon(): string {
		return iconOf(this.config.debris_item_id);
	}

	/** The price, then the ad tickets that do instead. */
	get costs(): Amount[] {
		return this.config.unlock_item_cost;
	}

	get GetCostIcon(): string {
		return this.costs.length > 0 ? iconOf(this.costs[0][0]) : "";
	}

	get LockItemCount(): number {
		return this.costs.length > 0 ? this.costs[0][1] : 0;
	}

	/** The player's fragments of this worker. */
	get PointCount(): number {
		return Get(M_Global).GetItemCount(this.config.debris_item_id);
	}

	/** There are enough fragments to hire the worker. */
	get CanHecheng(): boolean {
		return this.PointCount >= this.config.debris;
	}

	/** Offers an ad when gold or diamonds are short. */
	get CanBuy(): boolean {
		return !this.isLock && this.costs.length > 0 && CommonHelper.CheckIsEnoughItem(...this.costs[0], true);
	}

	/** What the worker makes. */
	get Product(): BaseWorkerItem | null {
		return this.skills[0]?.item ?? null;
	}

	/** Takes over what is saved; from then on the worker is hired. */
	UpdateInfo(record: StorageData_Worker | undefined): void {
		if (!record) return;

		this.isLock = true;
		this.hasReward = record.hasReward;
		this.storeId = record.storeId;
		this.UpdateLv(record.lv, record.exp);
		this.UpdateSkills(record.skillLvs);
	}

	InitSkills(skillIds: readonly number[], levels: SkillLevels): void {
		const { debris_item_id, building_id, quality } = this.config;
		this.skills = skillIds.map((id, i) => new WorkerSkill(id, levels[i], debris_item_id, building_id, quality));
		if (levels.length > 0) this.Calc_Skill();
	}

	UpdateLv(level: number, exp: number): void {
		this.lv ??= new Level(level);
		this.lv.lv = level;
		this.lv.exp = exp;
		this.lv.needUpgradeExp = TWorkerLevel.getConfig(level)?.need_exp_arr[this.quality - 1] ?? 0;
	}

	UpdateSkills(levels: SkillLevels): void {
		this.skills.forEach((skill, i) => {
			skill.UpdateSkill(levels[i]);
		});
		this.Calc_Skill();
	}

	/** Sums up what the skills do. */
	Calc_Skill(): void {
		if (!this.isLock) return;

		this.globalSkill ??= new SkillBuffInfo();
		this.ownSkill ??= new SkillBuffInfo();
		this.globalSkill.Clear();
		this.ownSkill.Clear();
		for (const skill of this.skills) {
			const sums = skill.isOwn ? this.ownSkill : this.globalSkill;
			sums.Add(skill.skillType, skill.skillVal);
		}
	}

	CanUpSkill(): boolean {
		return (
			this.isLock && CommonHelper.SystemISLock(EnumSystem.eWorker) && this.skills.some((skill) => skill.CanLevleUp)
		);
	}
}

function iconOf(itemId: number): string {
	return TItem.getConfig(itemId)?.icon ?? "";
}
