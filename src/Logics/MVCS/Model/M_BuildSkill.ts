import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get, M } from "@/Core/MVVM/MVCS/MVCS";
import { EnumHttpUrl, EnumReport, isStore, TBuilding } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumRedPointKey } from "@/Logics/Defines/EnumRedPointKey";
import type { BuildBase } from "@/Logics/Games/Build/BuildBase";
import { BuildStoreSkill } from "@/Logics/Games/Build/BuildStoreSkill";
import { Managers } from "@/Logics/Managers/Managers";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import type { Res_Global } from "@/Logics/Managers/NetManager/NetReqResDataStucture";
import { RedPointManager } from "@/Logics/Managers/RedPointManager/RedPointManager";
import { ReportParms_LockStoreSkill } from "@/Logics/Managers/ReportManager/ReportParms";
import { M_BuildCave } from "./M_BuildCave";
import { M_BuildStore } from "./M_BuildStore";
import { M_Skill } from "./M_Skill";
import { M_Worker } from "./M_Worker";

/** Model of the skills that the player can buy for stores and caves. */
export class M_BuildSkill extends M {
	/** Skills by building id. The skills of a building are created when they are first needed. */
	private mSkill: Record<number, BuildStoreSkill[]> = {};

	override OnInitData(): Promise<void> {
		this.mSkill = {};
		this.UpdateBuildSkill();
		Get(M_Worker).UpdateWorkerItemLv();
		BFW.EventMgr.On(EnumGlobalEvent.eBuildStoreUpdateLvInfo, this.OnBuildLevelUp, this);
		BFW.EventMgr.On(EnumGlobalEvent.eBuildCaveUpdateLvInfo, this.OnBuildLevelUp, this);
		return Promise.resolve();
	}

	GetSkillInfo(buildingId: number): BuildStoreSkill[] {
		this.mSkill[buildingId] ??= TBuilding.row(buildingId).building_skill.map((_, index) => {
			const skill = new BuildStoreSkill(TBuilding.row(buildingId), index);
			skill.buildLv = this.levelOf(buildingId);
			skill.isActive = this.GetSkillIsActive(buildingId, index);
			return skill;
		});
		return this.mSkill[buildingId];
	}

	GetSkillIsActive(buildingId: number, index: number): boolean {
		return Boolean(NetData.StorageData.buildSkill[buildingId]?.[index]);
	}

	/** Buys a skill. The building gains experience equal to the price. */
	async ActiveSkill(buildingId: number, index: number): Promise<Res_Global> {
		const result = await Managers.NetMgr.Request(EnumHttpUrl.eStoreActiveSkill, { storeId: buildingId, index });
		if (!result.IsSuccess) return result;

		this.UpdateBuildSkill();
		const skill = this.mSkill[buildingId]?.[index];
		if (skill) skill.isActive = true;
		this.GetStore(buildingId)?.AddExp(TBuilding.row(buildingId).building_skill_cost[index][1]);
		BFW.EventMgr.Emit(EnumGlobalEvent.eUpdateStoreSkill);
		this.UpdateSkillRed(buildingId);
		Get(M_Worker).UpdateWorkerItemLv(buildingId);
		Managers.ReportMgr.Report(EnumReport.es商店技能解锁, new ReportParms_LockStoreSkill(buildingId, index));
		return result;
	}

	/**
	 * Updates the red point for the building's skills. Returns true if the building is unlocked, has a skill left to buy,
	 * and has the level for this skill.
	 */
	UpdateSkillRed(buildingId: number): boolean {
		if (!CommonHelper.IsUnlockBuilding(buildingId)) {
			engine.platform.console.log("还没解锁,不能有红点");
			return false;
		}
		const { building_skill, building_skill_unlock_level, building_skill_cost } = TBuilding.row(buildingId);
		const next = building_skill.findIndex((_, index) => !this.GetSkillIsActive(buildingId, index));
		const isReached = next >= 0 && building_skill_unlock_level[next] <= this.levelOf(buildingId);
		const canPay = isReached && CommonHelper.CheckIsEnoughItem(...building_skill_cost[next]);
		RedPointManager.UpdateRedPointValueWithId(EnumRedPointKey.eStoreSkill_Red, buildingId, canPay);
		return isReached;
	}

	/** Calculates the bonuses of all bought skills again. */
	UpdateBuildSkill(): void {
		const { buildSkills, buildCanverSkills } = Get(M_Skill);
		buildSkills.global.Clear();
		buildCanverSkills.global.Clear();
		for (const [id, skillIds] of Object.entries(NetData.StorageData.buildSkill)) {
			if (!Array.isArray(skillIds) || skillIds.length === 0 || !TBuilding.getConfig(id)) continue;
			const sums = this.GetIsStore(Number(id)) ? buildSkills : buildCanverSkills;
			sums.Clear(Number(id));
			sums.UpdateBuild(Number(id), skillIds);
		}
	}

	/** Updates the building levels in the skills of all buildings, because one event can stand for several buildings. */
	OnBuildLevelUp(): void {
		for (const skill of Object.values(this.mSkill).flat()) skill.buildLv = this.levelOf(skill.buildId);
		BFW.EventMgr.Emit(EnumGlobalEvent.eUpdateStoreSkill);
	}

	/** Returns the store or the cave with this id. */
	GetStore(buildingId: number): BuildBase | undefined {
		return this.GetIsStore(buildingId) ? Get(M_BuildStore).GetStore(buildingId) : Get(M_BuildCave).GetCave(buildingId);
	}

	GetIsStore(buildingId: number): boolean {
		return isStore(TBuilding.row(buildingId));
	}

	/** Returns the number of bought skills and the number of all skills of the building, such as "1/4". */
	GetSkillInfoStr(buildingId: number): string {
		const bought = (NetData.StorageData.buildSkill[buildingId] ?? []).filter(Boolean);
		return `${bought.length}/${TBuilding.row(buildingId).building_skill.length}`;
	}

	private levelOf(buildingId: number): number {
		return this.GetStore(buildingId)?.lvInfo.lv ?? 0;
	}
}
