import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get, M } from "@/Core/MVVM/MVCS/MVCS";
import {
	EnumBuild,
	EnumHttpUrl,
	TAchievementInfo,
	type TAchievementInfoRow,
	TAchievementLevelInfo,
	TAchievementSkillInfo,
	type TAchievementSkillInfoRow,
} from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import type { Item } from "@/Logics/Commons/Item";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumItemEvent } from "@/Logics/Defines/EnumItemEvent";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { EnumRedPointKey } from "@/Logics/Defines/EnumRedPointKey";
import { EnumTaskSystemType } from "@/Logics/Defines/EnumTaskSystemType";
import { BuildAchievement } from "@/Logics/Games/Build/BuildAchievement";
import { Managers } from "@/Logics/Managers/Managers";
import type { StorageData_Achievement } from "@/Logics/Managers/NetManager/NetReqResDataAchievementStucture";
import type { StorageData_Task_Data } from "@/Logics/Managers/NetManager/NetReqResDataTaskStucture";
import { RedPointManager } from "@/Logics/Managers/RedPointManager/RedPointManager";
import { M_Skill } from "./M_Skill";
import { M_Task } from "./M_Task";

const { eYingXiongDiaoXiang } = EnumBuild;

/** Achievement, as the window of the hero statue shows it. */
export interface AchievementItemInfo {
	configId: number;
	/** Level of the hero statue to which the achievement belongs. */
	lv: number;
	icon: string;
	taskDesc: string;
	taskValue: number;
	taskTotal: number;
	isComplete: boolean;
	/** True if the reward has been claimed. */
	isGet: boolean;
	award: Item[];
	/** Permanent bonus for the achievement. */
	skillConfig: TAchievementSkillInfoRow;
	skillDesc: string;
}

/** Model of the achievements. Each achievement gives a reward and a permanent bonus for the town. */
export class M_Achievement extends M {
	/** Progress of the achievements. This field and `mAchievement` are the live save data, not copies. */
	private mTask!: StorageData_Task_Data;
	private mAchievement!: StorageData_Achievement;
	private mItemInfo: AchievementItemInfo[] = [];
	/** True for each open level of the hero statue. The name says the opposite. */
	private mLockInfo: boolean[] = [];
	/** The hero statue. */
	build!: BuildAchievement;

	override async OnInitData(): Promise<void> {
		const { taskInfo } = await Managers.NetMgr.Request(EnumHttpUrl.eTaskGetInitData);
		const { achievement } = await Managers.NetMgr.Request(EnumHttpUrl.eAchievementGetInitData);
		this.mTask = taskInfo?.[EnumTaskSystemType.eAchievement] as StorageData_Task_Data;
		this.mAchievement = achievement as StorageData_Achievement;
		this.build = new BuildAchievement(this.mAchievement.level, this.mAchievement.exp);
		this.mItemInfo = TAchievementInfo.rows().map((row) => this.infoOf(row));
		this.DealLockInfo();
		this.UpdateSkill();
		BFW.EventMgr.On(EnumItemEvent.eItemChange + EnumItemType.eAchiveExp, this.UpdateExp, this);
		BFW.EventMgr.On(EnumGlobalEvent.eBuildLockStateChange, this.UpdateRedPoint, this);
	}

	/** Updates the achievements, their red point and their window from the save data. */
	UpdateInfo(): void {
		this.DealData();
		this.UpdateRedPoint();
		BFW.EventMgr.Emit(EnumGlobalEvent.eAchievementDataUpdate);
	}

	/** Updates the achievements and the open levels from the save data. */
	DealData(): void {
		this.DealItemInfo();
		this.DealLockInfo();
	}

	GetItemInfoByLevel(level: number): AchievementItemInfo[] {
		return this.mItemInfo.filter(({ lv }) => lv === level);
	}

	GetLockInfoByLevel(level: number): boolean {
		return this.mLockInfo[level] ?? false;
	}

	/** Claims the reward of an achievement. Fast taps claim the reward only once. */
	async GetReward(configId: number): Promise<void> {
		const info = this.mItemInfo.find((item) => item.configId === configId);
		if (info?.isComplete && !info.isGet) {
			info.isGet = true;
			const { RewardList = [] } = await Managers.NetMgr.Request(EnumHttpUrl.eAchievementGetReward, { configId });
			Managers.FlutterMsgMgr.ShowSequenceRewardItem(RewardList);
			this.UpdateSkill();
			BFW.EventMgr.Emit(EnumGlobalEvent.eAchievementDataUpdate);
		}
		this.UpdateRedPoint();
	}

	/** Calculates the bonuses of all completed achievements again. Achievements with an unclaimed reward also count. */
	UpdateSkill(): void {
		const { achieveSkill } = Get(M_Skill);
		achieveSkill.Clear();
		for (const { isComplete, skillConfig } of this.mItemInfo) {
			if (!isComplete) continue;

			const { item_id, building_id, skill_id, args } = skillConfig;
			if (item_id) achieveSkill.UpdateItems(item_id, args);
			else if (building_id) achieveSkill.UpdateBuild(building_id, args);
			else if (skill_id) achieveSkill.UpdateGlobal(skill_id, args);
		}
	}

	/** Updates the level and the experience of the hero statue from the save data. */
	UpdateExp(): void {
		const { lvInfo } = this.build;
		const { level, exp } = this.mAchievement;
		if (lvInfo.lv !== level) {
			lvInfo.lv = level;
			this.build.UpdateLvLimit();
			BFW.EventMgr.Emit(EnumGlobalEvent.eUpdateAchivementLevel);
		}
		lvInfo.exp = exp;
	}

	/** Updates the red point of the hero statue. Ignores rewards that the player cannot claim yet. */
	UpdateRedPoint(): void {
		// The window locks the tabs above the statue's own level.
		const isOpen = (level: number) => level <= this.build.lvInfo.lv && this.GetLockInfoByLevel(level);
		const isLit =
			CommonHelper.IsUnlockBuilding(eYingXiongDiaoXiang) &&
			this.mItemInfo.some(({ lv, isComplete, isGet }) => isComplete && !isGet && isOpen(lv));
		RedPointManager.UpdateRedPointValueWithId(EnumRedPointKey.eBuild_Red, eYingXiongDiaoXiang, isLit);
	}

	/** Completes all achievements. Only for developer commands. */
	DoneAllTask(): void {
		for (const task of Get(M_Task).GetTasks(EnumTaskSystemType.eAchievement).values()) task.Fill();
	}

	/** Updates the state of all achievements from the save data. */
	private DealItemInfo(): void {
		for (const info of this.mItemInfo) Object.assign(info, this.stateOf(info.configId));
	}

	/** Finds the open levels of the hero statue. The last achievement of each level opens the next level. */
	private DealLockInfo(): void {
		this.mLockInfo = [];
		this.mLockInfo[1] = true;
		for (const { level } of TAchievementLevelInfo.rows()) {
			const isDone = this.GetItemInfoByLevel(level).at(-1)?.isComplete ?? false;
			this.mLockInfo[level + 1] = this.mLockInfo[level] && isDone;
		}
	}

	private infoOf({ id, hero_status_id, icon, desc, task_args, achievement_skill_id, reward }: TAchievementInfoRow) {
		const skillConfig = TAchievementSkillInfo.row(achievement_skill_id);
		return {
			configId: id,
			lv: hero_status_id,
			icon,
			taskDesc: desc.replace("%s", String(task_args)),
			award: CommonHelper.ChangeToItemList(reward),
			skillConfig,
			skillDesc: skillConfig.name.replace("%s", String(skillConfig.args)),
			...this.stateOf(id),
		};
	}

	private stateOf(configId: number) {
		const index = this.mAchievement.ids.indexOf(configId);
		const { isCompletes, values, totals } = this.mTask;
		return {
			isComplete: isCompletes[index],
			isGet: this.mAchievement.isGetAward[index],
			taskValue: values[index],
			taskTotal: totals[index],
		};
	}
}
