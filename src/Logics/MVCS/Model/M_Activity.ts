import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get, M } from "@/Core/MVVM/MVCS/MVCS";
import { EnumActivityType, EnumSystem, TActivity, type TActivityRow } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumRedPointKey } from "@/Logics/Defines/EnumRedPointKey";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import type { StorageData_ActivityDetail } from "@/Logics/Managers/NetManager/NetReqResDataActivityStucture";
import { RedPointManager } from "@/Logics/Managers/RedPointManager/RedPointManager";
import { M_DailyTask } from "./M_DailyTask";
import { M_RechareCard } from "./M_RechareCard";
import { M_SevenDayGoal } from "./M_SevenDayGoal";

export interface ActivityInfo {
	startTime: number;
	endTime: number;
	isClose: boolean;
	isOpen: boolean;
	config: TActivityRow;
}

/** Model of the activities. Contains the activities that were not over when the game started. */
export class M_Activity extends M {
	private mInfos: ActivityInfo[] = [];

	override OnInitData(): Promise<void> {
		this.DealData();
		// A new level can unlock the activities, and can bring new rewards.
		BFW.EventMgr.On(EnumGlobalEvent.ePlayerLevelChange, this.UpdateRedPoint, this);
		return Promise.resolve();
	}

	get infos(): readonly ActivityInfo[] {
		if (this.mInfos.length === 0) this.DealData();
		return this.mInfos;
	}

	DealData(): void {
		const listed = TActivity.rows().map((config) => {
			const { startTime, closeTime: endTime, isClose, isOpen } = savedOf(config);
			return { startTime, endTime, isClose, isOpen, config };
		});
		this.mInfos = listed.filter(({ isClose }) => !isClose).sort((a, b) => a.config.rank - b.config.rank);
	}

	/** Returns whether the activity has a tab in the activity window. */
	IsListed(id: EnumActivityType): boolean {
		return this.infos.some(({ isOpen, config }) => isOpen && config.id === id);
	}

	/** Updates the activities' red points. While the activities are locked, hides the red point in the HUD. */
	UpdateRedPoint(): void {
		if (!CommonHelper.SystemISLock(EnumSystem.eActivity)) {
			RedPointManager.UpdateRedPointValue(EnumRedPointKey.eActivity_HudBottom_Red, 0);
			return;
		}
		for (const config of TActivity.rows()) {
			if (!savedOf(config).isClose) this.CheckNeedRedPoint(config.id);
		}
	}

	/** Updates the red point of one activity. Does nothing for activities without a red point. */
	CheckNeedRedPoint(id: EnumActivityType): void {
		if (id === EnumActivityType.eDailyTask) Get(M_DailyTask).UpdateRedPoint();
		if (id === EnumActivityType.eCycleCard) Get(M_RechareCard).CheckMonthRed();
		if (id === EnumActivityType.eGrowthFund) Get(M_RechareCard).CheckLevelRed();
		if (id === EnumActivityType.eSevenDayGoal) Get(M_SevenDayGoal).CheckRedPoint();
	}
}

function savedOf({ id }: TActivityRow): StorageData_ActivityDetail {
	return NetData.StorageData.activity.list[id];
}
