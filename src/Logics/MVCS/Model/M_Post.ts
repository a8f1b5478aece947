import { BFW } from "@/Core/BaseFrameWork/BFW";
import { C, Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumBuild, EnumHttpUrl, EnumReport, TPost } from "@/Datas/TableConfig";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumRedPointKey } from "@/Logics/Defines/EnumRedPointKey";
import { Managers } from "@/Logics/Managers/Managers";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import type { ABS_Res } from "@/Logics/Managers/NetManager/NetReqResDataStucture";
import { RedPointManager } from "@/Logics/Managers/RedPointManager/RedPointManager";
import { M_Skill } from "./M_Skill";
import { PostCarriageInfo } from "./PostCarriageInfo";

/** Model of the post station. The carriages read the live save data, not copies. */
export class M_Post extends C {
	readonly mPost = new Map<string, PostCarriageInfo>();
	/** True if the last check has found a carriage that is back with a reward. */
	hasReward = false;
	/** Time since the last check in `OnUpdate`, in seconds. */
	private mDt = 0;

	override OnInitData(): Promise<void> {
		for (const [id, carriage] of Object.entries(NetData.StorageData.postInfo.postCarriageList)) {
			if (!TPost.getConfig(id)) continue; // The save data may contain carriages from a newer version of the game.
			this.mPost.set(id, new PostCarriageInfo(carriage));
		}
		return Promise.resolve();
	}

	override OnUpdate(dt: number): void {
		this.mDt += dt;
		if (this.mDt <= 1) return;

		this.mDt = 0;
		this.CheckHasReward();
	}

	GetPostCarriage(): PostCarriageInfo[] {
		return [...this.mPost.values()];
	}

	/**
	 * Checks whether a carriage has come back with a reward, and updates the red point. Does nothing if `hasReward` is
	 * already true.
	 */
	CheckHasReward(): void {
		if (this.hasReward) return;

		this.hasReward = this.isAnyBack();
		BFW.EventMgr.Emit(EnumGlobalEvent.eUpdatePost, this.hasReward);
		this.showRed(this.hasReward);
	}

	CheckRed(): void {
		this.showRed(this.isAnyBack());
	}

	/**
	 * Loads one kind of spoils from the market into a carriage. `index` is the index in the carriage's list of spoils.
	 */
	async AddSpoils(carriageId: number, index: number): Promise<void> {
		await Managers.NetMgr.Request(EnumHttpUrl.ePostAddItem, { carriageId, index });
	}

	async GotoCity(carriageId: number): Promise<void> {
		const percent = Get(M_Skill).GetPostSpeed();
		const { IsSuccess } = await Managers.NetMgr.Request(EnumHttpUrl.ePostGoToCity, { carriageId, percent });
		if (!IsSuccess) return;

		Managers.TaskMgr.DealWithPostStation();
		Managers.ReportMgr.Report(EnumReport.ey驿站马车出发);
	}

	async GetReward(carriageId: number): Promise<ABS_Res> {
		const result = await Managers.NetMgr.Request(EnumHttpUrl.ePostRecivedReward, carriageId);
		this.hasReward = false;
		this.CheckHasReward();
		return result;
	}

	/** Buys a carriage, although the name says the opposite. */
	async LockCarriage(carriageId: number): Promise<void> {
		const { IsSuccess } = await Managers.NetMgr.Request(EnumHttpUrl.eLockPost, carriageId);
		if (IsSuccess) Managers.ReportMgr.Report(EnumReport.e扣钱_解锁马车);
	}

	private isAnyBack(): boolean {
		return this.GetPostCarriage().some(({ isLock, hasReward }) => isLock && hasReward);
	}

	private showRed(isShown: boolean): void {
		RedPointManager.UpdateRedPointValueWithId(EnumRedPointKey.eBuild_Red, EnumBuild.eYiZhan, isShown);
	}
}
