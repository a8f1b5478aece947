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

/** Worker of the town, hired or not. */
export class WorkerInfo {
	id = 0;
	/** Table row of the worker. Undefined if the table has no such worker. */
	config!: TWorkerRow;
	quality = 0;
	/** Reward that the player gets once for hiring the worker. */
	reward!: Item;
	/** True while the player can take the reward. False if the worker is not hired. */
	hasReward = true;
	/** True if the worker is hired, despite the name. */
	isLock = false;
	/** Id of the building where the worker is employed. 0 if the worker is not employed. */
	storeId = 0;
	/** Level of the worker. Null if the worker is not hired. */
	lv: Level | null = null;
	skills: WorkerSkill[] = [];
	/** Bonuses of the worker's skills for the whole town. Null if the worker is not hired. */
	globalSkill: SkillBuffInfo | null = null;
	/** Bonuses of the worker's skills for the worker's own building. Null if the worker is not hired. */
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

	/** Path of the worker's large picture. */
	get Lihui(): string {
		return this.config.worker_painting;
	}

	get Icon(): string {
		return this.config.worker_body_icon;
	}

	get Debris_Icon(): string {
		return iconOf(this.config.debris_item_id);
	}

	/**
	 * Price of the worker. If there are two entries, the player pays only one of them. Empty for workers that every
	 * player has.
	 */
	get costs(): Amount[] {
		return this.config.unlock_item_cost;
	}

	get GetCostIcon(): string {
		return this.costs.length > 0 ? iconOf(this.costs[0][0]) : "";
	}

	get LockItemCount(): number {
		return this.costs.length > 0 ? this.costs[0][1] : 0;
	}

	/** Number of this worker's fragments that the player has. */
	get PointCount(): number {
		return Get(M_Global).GetItemCount(this.config.debris_item_id);
	}

	/** True if the player has at least `config.debris` fragments of the worker. */
	get CanHecheng(): boolean {
		return this.PointCount >= this.config.debris;
	}

	/**
	 * True if the worker is not hired yet and the player has enough of the first item in `costs`. Reading this value can
	 * also open a window that offers an ad.
	 */
	get CanBuy(): boolean {
		return !this.isLock && this.costs.length > 0 && CommonHelper.CheckIsEnoughItem(...this.costs[0], true);
	}

	/** Goods or monsters that the worker produces. Null if the worker produces nothing. */
	get Product(): BaseWorkerItem | null {
		return this.skills[0]?.item ?? null;
	}

	/** Copies the save data of a hired worker. Marks the worker as hired. */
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

	/** Adds up the bonuses of all skills. Does nothing if the worker is not hired. */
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
