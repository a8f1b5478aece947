import { BFW } from "@/Core/BaseFrameWork/BFW";
import { C, Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumSystem } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumRedPointKey } from "@/Logics/Defines/EnumRedPointKey";
import type { WorkerInfo } from "@/Logics/Games/Worker/WorkerInfo";
import { RedPointManager } from "@/Logics/Managers/RedPointManager/RedPointManager";
import { M_Worker } from "@/Logics/MVCS/Model/M_Worker";

/** Control of the workers: prepares their lists for the windows, and updates their red points. */
export class C_Worker extends C {
	mM_Worker!: M_Worker;

	override OnObtainMVCS(): void {
		this.mM_Worker = Get(M_Worker);
	}

	override OnInitData(): Promise<void> {
		BFW.EventMgr.On(EnumGlobalEvent.ePlayerLevelChange, this.CheckHasReward, this);
		return Promise.resolve();
	}

	/** Returns the workers for a staff seat: the current worker, then free workers, then workers to hire. */
	GetAllWorkerByBuildId(buildingId: number, currentId: number, seat: number): WorkerInfo[] {
		const belongs = ({ buildType, config }: WorkerInfo) =>
			buildType === buildingId && config.building_pos_index === seat + 1;
		const current = this.mM_Worker.ownWorkers[currentId];
		const free = this.owned.filter((worker) => worker.storeId === 0 && worker.id !== currentId && belongs(worker));
		return [...(current ? [current] : []), ...free.sort(byLevel), ...this.notOwned.filter(belongs)];
	}

	/** Returns the hired workers, sorted by level and then by quality. The best worker comes first. */
	GetHasWorker(): WorkerInfo[] {
		return this.owned.sort((a, b) => byLevel(a, b) || b.quality - a.quality);
	}

	/** Returns the workers who are not hired yet and whose building has reached the required level. */
	GetNotWorker(): WorkerInfo[] {
		return this.notOwned.filter(({ buildType, config }) =>
			CommonHelper.IsBuildingReachLevel(buildType, config.unlock_building_level),
		);
	}

	/** Updates the workers' red points. Returns whether the player can raise a skill or hire a worker. */
	CheckHasReward(): boolean {
		if (!CommonHelper.SystemISLock(EnumSystem.eWorker)) {
			RedPointManager.UpdateRedPointValue(EnumRedPointKey.eWorker_red, false);
			return false;
		}
		const has = this.owned.some((worker) => worker.CanUpSkill());
		const unlock = this.GetNotWorker().some((worker) => worker.CanHecheng);
		RedPointManager.UpdateRedPointValue(EnumRedPointKey.eWorker_has_red, has);
		RedPointManager.UpdateRedPointValue(EnumRedPointKey.eWorker_unlock_red, unlock);
		if (!has && !unlock) RedPointManager.UpdateRedPointValue(EnumRedPointKey.eWorker_red, false);
		return has || unlock;
	}

	async SetBuildWorker(buildingId: number, workerId: number, beforeId: number): Promise<void> {
		await this.mM_Worker.WorkerWork(buildingId, workerId, beforeId);
	}

	/** Hired workers, sorted by id. */
	private get owned(): WorkerInfo[] {
		return Object.values(this.mM_Worker.ownWorkers);
	}

	private get notOwned(): WorkerInfo[] {
		return Object.values(this.mM_Worker.unLockWorkerInfo);
	}
}

/** Compares two workers for sorting. The worker with the higher level comes first. */
function byLevel(a: WorkerInfo, b: WorkerInfo): number {
	return (b.lv?.lv ?? 0) - (a.lv?.lv ?? 0);
}
