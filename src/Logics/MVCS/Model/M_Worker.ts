import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get, M } from "@/Core/MVVM/MVCS/MVCS";
import { EnumHttpUrl, EnumReport, EnumTaskType, EnumWindowType, TWorker } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumAudioUrl } from "@/Logics/Defines/EnumAudioUrl";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { WorkerInfo } from "@/Logics/Games/Worker/WorkerInfo";
import { Managers } from "@/Logics/Managers/Managers";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import type { StorageData_Worker } from "@/Logics/Managers/NetManager/NetDataStructure";
import type { ABS_Res } from "@/Logics/Managers/NetManager/NetReqResDataStucture";
import { M_Skill } from "./M_Skill";
import { M_Task } from "./M_Task";

type Workers = Record<number, WorkerInfo>;

/** Model of all workers, hired or not. */
export class M_Worker extends M {
	/** Hired workers by id. */
	ownWorkers: Workers = {};
	/** Workers who are not hired, by id. */
	unLockWorkerInfo: Workers = {};
	mM_Skill!: M_Skill;

	/** Loads the workers. A new player first gets the free workers. */
	override async OnInitData(): Promise<void> {
		this.mM_Skill = Get(M_Skill);
		if (Object.keys(records()).length === 0) await this.InitServerWorker();
		this.InitWorker();
		this.UpdateSkill();
		BFW.EventMgr.On(EnumGlobalEvent.eGetWorkerReward, this.OnGetNewWorkerReward, this);
	}

	InitWorker(): void {
		this.ownWorkers = {};
		this.unLockWorkerInfo = {};
		// Workers that only a newer version of the game knows stay in the save data, but are not shown.
		for (const { id } of TWorker.rows()) {
			if (records()[id]) this.ownWorkers[id] = new WorkerInfo(id, records()[id]);
			else this.unLockWorkerInfo[id] = new WorkerInfo(id);
		}
	}

	/** Moves a newly hired worker to `ownWorkers`. */
	AddNewWorker(id: number): void {
		const worker = this.unLockWorkerInfo[id];
		if (!worker || !records()[id]) return;

		worker.UpdateInfo(records()[id]);
		this.ownWorkers[id] = worker;
		delete this.unLockWorkerInfo[id];
	}

	OnGetNewWorkerReward(id: number): void {
		this.AddNewWorker(id);
	}

	/** Returns the first worker with one of these ids who works in a building. */
	GetBuildWorkerByIds(ids: readonly number[]): WorkerInfo | undefined {
		return Object.values(this.ownWorkers).find(({ id, storeId }) => storeId !== 0 && ids.includes(id));
	}

	/** Calculates the bonuses of all hired workers again, for their buildings and for the whole town. */
	UpdateSkill(): void {
		const { workSkill } = this.mM_Skill;
		workSkill.ClearGlobalSkill();
		for (const buildingId in workSkill.build) workSkill.ClearBuildSkill(Number(buildingId));

		for (const { storeId, ownSkill, globalSkill } of Object.values(this.ownWorkers)) {
			if (storeId !== 0 && ownSkill) {
				if (!workSkill.build[storeId]) workSkill.ClearBuildSkill(storeId);
				workSkill.UpdateBuildSkill(storeId, ownSkill);
			}
			if (globalSkill) workSkill.UpdateGlobalSkill(globalSkill);
		}
		BFW.EventMgr.Emit(EnumGlobalEvent.eWorkerUpLevel);
	}

	/**
	 * Updates the products of a building's workers after the building's skills have changed. If `buildingId` is 0,
	 * updates the products of all hired workers.
	 */
	UpdateWorkerItemLv(buildingId = 0): void {
		for (const worker of Object.values(this.ownWorkers)) {
			if (buildingId === 0 || worker.buildType === buildingId) worker.skills[0]?.UpdateItem();
		}
	}

	InitServerWorker(): Promise<ABS_Res> {
		return Managers.NetMgr.Request(EnumHttpUrl.eWorkerInit);
	}

	async BuyWorker(id: number, isAd: boolean): Promise<boolean> {
		const worker = this.unLockWorkerInfo[id];
		if (!worker) return false;

		const [price] = worker.costs;
		if (!isAd && price && !CommonHelper.CheckIsEnoughItem(...price, true)) return false;

		const { IsSuccess } = await Managers.NetMgr.Request(EnumHttpUrl.eWorkerBuy, { id, isAd });
		if (!IsSuccess) return false;

		this.AddNewWorker(id);
		Get(M_Task).UpdateTaskValue(1, EnumTaskType.eEmployStaff);
		if (!isAd) Managers.ReportMgr.Report(EnumReport.e扣钱_雇佣职员);
		return true;
	}

	/**
	 * Raises a worker's skill by one level. Returns false if the skill has its highest level or if the player cannot pay.
	 */
	async WorkerSkillLevel(id: number, index: number): Promise<boolean> {
		const { IsSuccess } = await Managers.NetMgr.Request(EnumHttpUrl.eWorkerSkillUpLevel, { id, index });
		if (!IsSuccess) return false;

		BFW.AudioMgr.PlayEffect(EnumAudioUrl.eskillLevle);
		const worker = this.ownWorkers[id];
		const record = records()[id];
		if (worker && record.lv !== worker.lv?.lv) BFW.UIMgr.Open(EnumWindowType.eWorkerAnim, worker);
		worker?.UpdateInfo(record);
		this.UpdateSkill();
		return true;
	}

	async WorkerReset(id: number): Promise<ABS_Res> {
		const result = await Managers.NetMgr.Request(EnumHttpUrl.eWorkerReset, id);
		this.ownWorkers[id]?.UpdateInfo(records()[id]);
		this.UpdateSkill();
		return result;
	}

	/** Assigns a worker to a building. `beforId` is the id of the worker who is replaced, or 0. */
	async WorkerWork(buildId: number, workerId: number, beforId = 0): Promise<void> {
		await Managers.NetMgr.Request(EnumHttpUrl.eWorkerWork, { workerId, buildId, beforId });
		if (this.ownWorkers[beforId]) this.ownWorkers[beforId].storeId = 0;
		if (this.ownWorkers[workerId]) this.ownWorkers[workerId].storeId = buildId;
		this.UpdateSkill();
	}

	async RecivedReward(id: number): Promise<ABS_Res> {
		const result = await Managers.NetMgr.Request(EnumHttpUrl.eWorkerGetReward, id);
		if (this.ownWorkers[id]) this.ownWorkers[id].hasReward = false;
		return result;
	}

	/** Gives the player fragments of a worker for one ad card. */
	async ExchangeWorkerPoint(workerId: number, count: number): Promise<void> {
		const result = await Managers.NetMgr.Request(EnumHttpUrl.eWorkerExchangePoint, { workerId, count });
		if (!result.IsSuccess) return;

		Managers.ReportMgr.Report(EnumReport.e扣钱_职员碎片);
		Managers.FlutterMsgMgr.ShowSequenceRewardItem(result.RewardList ?? []);
	}
}

function records(): Record<number, StorageData_Worker> {
	return NetData.StorageData.workersInfo.workers;
}
