import { Get, M } from "@/Core/MVVM/MVCS/MVCS";
import { EnumBuild, EnumConfig, EnumHttpUrl, EnumReport, EnumTaskType, TBuilding } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { emitEach } from "@/Logics/Commons/emitEach";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { Managers } from "@/Logics/Managers/Managers";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import type { BuildStruct } from "@/Logics/Managers/NetManager/NetReqResDataBuildStucture";
import { ReportParms_LockStore } from "@/Logics/Managers/ReportManager/ReportParms";
import { C_Global } from "@/Logics/MVCS/Control/C_Global";
import { Util_Time } from "@/Utils/Util_Time";
import { M_BuildCave } from "./M_BuildCave";
import { M_BuildStore } from "./M_BuildStore";
import { M_Task } from "./M_Task";
import { M_Worker } from "./M_Worker";

/** Id of the worker who starts to work in the first cave when the cave opens. */
const FIRST_CAVE_WORKER = 129;

/** Model for buying buildings. A building opens some time after the payment. */
export class M_Build extends M {
	/** Time when the next construction ends, on the game clock in milliseconds. Null if nothing is being built. */
	private mNextTimeStamp: number | null = null;
	private mTime = 0;
	/** Ids of buildings that are open, but have not been announced to the rest of the game. */
	private mNotAnnounced: number[] = [];

	override async OnInitData(): Promise<void> {
		await this.CheckNeedUnlock();
		this.StartCountDown();
	}

	/** Announces newly opened buildings. `OnInitData` cannot do this, because the tasks may not be loaded yet. */
	OnUpdate(): void {
		for (const buildTid of this.mNotAnnounced.splice(0)) this.announce(buildTid);
	}

	async StartUnlockBuild(buildTid: number): Promise<void> {
		const { unlock_level, unlock_cost } = TBuilding.row(buildTid);
		if (!CommonHelper.IsPlayerReachLevel(unlock_level)) return;
		if (endOf(buildTid) > 0) return; // already paid: a fast second tap must not pay again
		if (!CommonHelper.CheckIsEnoughItem(EnumItemType.eGold, unlock_cost[1])) {
			CommonHelper.ShowNotEnoughItemTip(EnumItemType.eGold);
			return;
		}
		if (CommonHelper.IsUnlockBuilding(buildTid)) return;

		await Managers.NetMgr.Request(EnumHttpUrl.eBuildStartUnlock, { buildTid });
		emitEach(EnumGlobalEvent.eBuildLockStateChange, buildTid);
		this.CheckNeedUnlock();
	}

	/** Opens a building immediately, without payment or construction time. */
	async UnlockBuild(buildTid: number): Promise<true> {
		await Managers.NetMgr.Request(EnumHttpUrl.eBuildUnlock, { buildTid });
		await this.announce(buildTid);
		return true;
	}

	/** Opens the buildings whose construction has ended, and updates `mNextTimeStamp`. */
	async CheckNeedUnlock(): Promise<void> {
		const builds = Object.values(NetData.StorageData.build.builds);
		for (const { buildTids, unlocks, timeStamp } of builds) {
			if (unlocks || !timeStamp || timeStamp >= NetData.TimeStamp || buildTids === null) continue;

			await Managers.NetMgr.Request(EnumHttpUrl.eBuildUnlock, { buildTid: buildTids });
			this.mNotAnnounced.push(buildTids);
		}
		// Must come after the requests, because the player can buy another building during a request.
		const ends = builds.flatMap(({ unlocks, timeStamp }) => (unlocks || !timeStamp ? [] : timeStamp));
		this.mNextTimeStamp = ends.length > 0 ? Math.min(...ends) : null;
	}

	StartCountDown(): void {
		this.ClearTime();
		this.mTime = engine.timers.setInterval(() => {
			if (this.mNextTimeStamp !== null && this.mNextTimeStamp <= NetData.TimeStamp) this.CheckNeedUnlock();
		}, 1000);
	}

	ClearTime(): void {
		engine.timers.clear(this.mTime);
	}

	IsUnlocking(buildTid: number): boolean {
		return endOf(buildTid) > NetData.TimeStamp;
	}

	/** Returns the construction time that is left, such as "01:02:05". */
	GetUnlockingTime(buildTid: number): string {
		return Util_Time.TimeStampToFormatTimeStr_Hour(NetData.TimeStamp, endOf(buildTid));
	}

	ReportUnlockBuild(buildTid: number): void {
		Managers.SDKReportMgr.ReportUnlockBuild(buildTid);
	}

	/** Gives the tavern or the first cave its first worker. Does nothing for other buildings. */
	async GuideSpecialDeal(buildTid: number): Promise<void> {
		if (buildTid === EnumBuild.eJiuGuan) {
			const worker = CommonHelper.GetTableConfig(EnumConfig.unlock_jiuguan_set_staff_id);
			await Get(M_Worker).WorkerWork(buildTid, worker);
			await Get(M_BuildStore).AddStaff(buildTid, 0, worker);
		} else if (buildTid === EnumBuild.ePanLongDao) {
			await Get(M_Worker).WorkerWork(buildTid, FIRST_CAVE_WORKER);
			await Get(M_BuildCave).AddStaff(buildTid, 0, FIRST_CAVE_WORKER);
		}
	}

	/** Tells the rest of the game that a building has opened. Some buildings also get their first worker. */
	private async announce(buildTid: number): Promise<void> {
		emitEach(EnumGlobalEvent.eBuildLockStateChange, buildTid);
		Get(C_Global).UpdateMoney();
		Get(M_Task).UpdateTaskValue(1, EnumTaskType.eUnlockBuild, buildTid);
		await this.GuideSpecialDeal(buildTid);
		Managers.ReportMgr.Report(EnumReport.es收购商店, new ReportParms_LockStore(buildTid));
		Get(M_BuildStore).UnlockStore(buildTid);
		emitEach(EnumGlobalEvent.eBuildStoreFinish, buildTid);
		this.ReportUnlockBuild(buildTid);
	}
}

function endOf(buildTid: number): number {
	const build: BuildStruct | undefined = NetData.StorageData.build.builds[buildTid];
	return build?.timeStamp ?? 0;
}
