import {
	EnumHttpUrl,
	EnumReport,
	TWorker,
	TWorkerLevel,
	type TWorkerRow,
	TWorkerSkillLevel,
} from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { Item } from "@/Logics/Commons/Item";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { OnUrl } from "@/Logics/Defines/OnUrl";
import { Managers } from "@/Logics/Managers/Managers";
import {
	ReportParms_LockWorker,
	ReportParms_WorkerLv,
	ReportParms_WorkerSkillLv,
} from "@/Logics/Managers/ReportManager/ReportParms";
import { StorageData_Worker } from "../NetDataStructure";
import type * as Net from "../NetReqResDataStucture";
import { ABS_ServerLogic } from "./ABS_ServerLogic";
import { Server_Global } from "./Server_Global";

/** Server logic for the hired workers: their levels, their skills and their workplaces. */
export class Server_Worker extends ABS_ServerLogic {
	/** Creates the record of a new worker. The caller must add the record to the save data. */
	static AddWorker({ worker_skill_id }: TWorkerRow): StorageData_Worker {
		const worker = new StorageData_Worker();
		worker.lv = 1;
		worker.skillLvs = worker_skill_id.map(() => [1, 0]);
		return worker;
	}

	/**
	 * Frees workers who are assigned to a building but have no staff seat there. Otherwise the player could not assign
	 * these workers again.
	 */
	override OnSyncOver(): void {
		const { buildStore, buildCave } = this.Storage;
		for (const [id, worker] of Object.entries(this.workers)) {
			const building = buildStore.stores[worker.storeId] ?? buildCave.caves[worker.storeId];
			if (building && !building.staffs.includes(Number(id))) worker.storeId = 0;
		}
	}

	/** Gives a new player the workers who cost nothing. */
	@OnUrl(EnumHttpUrl.eWorkerInit)
	InitWorker(): Net.ABS_Res {
		if (Object.keys(this.workers).length === 0) {
			const free = TWorker.Select(({ unlock_item_cost }) => unlock_item_cost.length === 0);
			for (const row of free) this.workers[row.id] = Server_Worker.AddWorker(row);
		}
		return { IsSuccess: true };
	}

	@OnUrl(EnumHttpUrl.eWorkerBuy)
	BuyWorker({ id, isAd }: Net.Req_BuyWorker): Net.Res_Global {
		const row = TWorker.getConfig(id);
		if (!row) return refuse("不存在该职员");
		if (this.workers[id]) {
			engine.platform.console.error("购买职员失败,职员已存在:", id);
			return refuse("已拥有该职员");
		}
		if (!this.pay(row, isAd)) return refuse("货币不足");

		const { quality, building_id } = row;
		Managers.ReportMgr.Report(EnumReport.ez职员解锁, new ReportParms_LockWorker(id, quality, building_id));
		this.workers[id] = Server_Worker.AddWorker(row);
		return { IsSuccess: true };
	}

	/** Raises a worker's skill by one level. The worker also gains experience. */
	@OnUrl(EnumHttpUrl.eWorkerSkillUpLevel)
	WorkerSkillUpLevel({ id, index }: Net.Req_WorkerSkillLevelUp): Net.Res_Global {
		const worker = this.workers[id];
		if (!worker) {
			engine.platform.console.error("职员技能升级失败,不存在该职员:", id);
			return refuse("不存在该职员");
		}
		const { quality } = TWorker.row(id);
		const skill = worker.skillLvs[index];
		const level = skill && TWorkerSkillLevel.getConfig(skill[0]);
		const price = level?.lvup_cost[quality - 1];
		const canRaise = price && TWorkerSkillLevel.getConfig(skill[0] + 1) && Server_Global.CheckItem(...price);
		if (!canRaise) return refuse("");

		Server_Global.ReduceItem(...price);
		skill[0]++;
		skill[1] = 0;
		const report = new ReportParms_WorkerSkillLv(id, quality, skill[0], index);
		Managers.ReportMgr.Report(EnumReport.ez职员技能升级, report);
		this.addExp(id, level.add_exp[quality - 1]);
		return this.rewardLevel(worker.lv);
	}

	@OnUrl(EnumHttpUrl.eWorkerWork)
	WorkerInBuild({ workerId, buildId, beforId }: Net.Req_WorkerInBuild): Net.Res_Global {
		const worker = this.workers[workerId];
		const before = this.workers[beforId];
		if (!worker || (beforId && !before)) {
			engine.platform.console.error("职员入驻商店失败:", workerId, buildId);
			return refuse("不存在该职员");
		}
		if (before) before.storeId = 0;
		worker.storeId = buildId;
		return { IsSuccess: true };
	}

	/** Resets a worker's level and skills. The player gets back the full price of the skills. */
	@OnUrl(EnumHttpUrl.eWorkerReset)
	ResetWorker(id: number): Net.Res_Global {
		const worker = this.workers[id];
		if (!worker) {
			engine.platform.console.error("职员重置失败,不存在该职员:", id);
			return refuse("不存在该职员");
		}
		if (worker.lv === 1 && worker.exp === 0) return refuse("不需要重置");

		const refund = refundOf(worker, TWorker.row(id).quality);
		Server_Global.AddItem(refund);
		this.workers[id] = Server_Worker.AddWorker(TWorker.row(id));
		return { IsSuccess: true, RewardList: refund };
	}

	@OnUrl(EnumHttpUrl.eWorkerGetReward)
	RecivedReward(id: number): Net.Res_Global {
		const worker = this.workers[id];
		if (!worker) return refuse("不存在该职员");
		if (!worker.hasReward) return refuse("不能重复领取");

		worker.hasReward = false;
		const reward = new Item(...TWorker.row(id).unlock_reward);
		Server_Global.AddItem(reward);
		return { IsSuccess: true, RewardList: [reward] };
	}

	/** Gives the player fragments of a worker for an ad card. */
	@OnUrl(EnumHttpUrl.eWorkerExchangePoint)
	ExchangePoint({ workerId }: Net.Req_WorkerExchange): Net.ABS_Res {
		const row = TWorker.getConfig(workerId);
		if (!row) return { IsSuccess: false };

		const fragments = [new Item(row.debris_item_id, CommonHelper.GetDebrisAdCount(row.quality))];
		Server_Global.ReduceItem(EnumItemType.eAdCard, 1);
		Server_Global.AddItem(fragments);
		return { IsSuccess: true, RewardList: fragments };
	}

	private get workers(): Record<number, StorageData_Worker> {
		return this.Storage.workersInfo.workers;
	}

	/**
	 * Takes the price for hiring a worker. Returns false if the player cannot pay. If `isAd` is true, takes the price in
	 * ad cards without this check.
	 */
	private pay({ unlock_item_cost }: TWorkerRow, isAd: boolean): boolean {
		if (isAd) {
			const adCards = unlock_item_cost.filter(([item]) => item === EnumItemType.eAdCard);
			for (const adCard of adCards) Server_Global.ReduceItem(...adCard);
			return true;
		}
		const [price] = unlock_item_cost;
		if (!price) return true;
		return Server_Global.CheckItem(...price) && Server_Global.ReduceItem(...price);
	}

	/** Adds experience to a worker. The worker gains at most one level, and keeps the remaining experience. */
	private addExp(id: number, exp: number): void {
		const worker = this.workers[id];
		const { quality } = TWorker.row(id);
		const need = TWorkerLevel.row(worker.lv).need_exp_arr[quality - 1];
		worker.exp += exp;
		if (worker.exp < need || !TWorkerLevel.getConfig(worker.lv + 1)) return;

		worker.lv++;
		worker.exp -= need;
		Managers.ReportMgr.Report(EnumReport.ez职员升级, new ReportParms_WorkerLv(id, quality, worker.lv));
	}

	/** Gives the player diamonds after a skill was raised. Some worker levels give no diamonds. */
	private rewardLevel(level: number): Net.Res_Global {
		const { reward_gold } = TWorkerLevel.row(level);
		if (!reward_gold) return { IsSuccess: true };

		const diamonds = new Item(EnumItemType.eDiamond, reward_gold);
		Server_Global.AddItem(diamonds);
		return { IsSuccess: true, RewardList: [diamonds] };
	}
}

function refuse(error: string): Net.Res_Global {
	return { IsSuccess: false, error };
}

/** Returns all items that the player has paid for the worker's skills. */
function refundOf({ skillLvs }: StorageData_Worker, quality: number): Item[] {
	const sums: Record<number, number> = {};
	for (const [level] of skillLvs) {
		const paid = TWorkerSkillLevel.Select(({ id }) => id < level);
		for (const { lvup_cost } of paid) {
			const [item, count] = lvup_cost[quality - 1];
			sums[item] = (sums[item] ?? 0) + count;
		}
	}
	return Object.entries(sums).map(([item, count]) => new Item(Number(item), count));
}
