import { EnumHttpUrl, isStore, TBuilding } from "@/Datas/TableConfig";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { OnUrl } from "@/Logics/Defines/OnUrl";
import { NetData } from "../NetData";
import type * as Net from "../NetReqResDataStoreStucture";
import type { ABS_Res, Res_Global } from "../NetReqResDataStucture";
import { ABS_ServerLogic } from "./ABS_ServerLogic";
import { Server_Global } from "./Server_Global";
import { Server_Hero } from "./Server_Hero";
import { freeSlots, removeBatchEnd, removeSlot } from "./savedSlots";

/** Fields with the batches of a store. The first index is the staff seat, and the second index is the cargo slot. */
const GOODS = ["cargoCounts", "cargoTimeStamps", "isAutos"] as const;
const CUSTOMERS = ["heros", "heroTargetIds", "heroTargetCounts", "heroUuids"] as const;

/** Server logic for the stores. Also sells the skills of stores and caves. */
export class Server_BuildStore extends ABS_ServerLogic {
	/** Brings the stores up to date after the game was closed, and pays their uncollected gold to the player. */
	override OnSyncOver(): void {
		for (const [id, store] of Object.entries(this.Storage.buildStore.stores)) {
			this.freeLostSeats(Number(id), store);
			for (const ends of store.cargoTimeStamps) markPastAsReady(ends);
			this.payProfit(store);
		}
	}

	@OnUrl(EnumHttpUrl.eStoreGetInitData)
	GetInitData(): ABS_Res {
		this.Storage.buildStore.isStart = true;
		return { IsSuccess: true };
	}

	/**
	 * Puts the first worker on a staff seat. The seat starts with the cargo slots and customer seats that cost nothing.
	 */
	@OnUrl(EnumHttpUrl.eStoreAddStaff)
	AddStaff({ storeId, index, id }: Net.Req_Store_AddStaff): ABS_Res {
		const store = this.storeOf(storeId);
		const { item_post_unlock_cost, customer_pos_cost } = TBuilding.row(storeId);
		store.staffs[index] = id;
		for (const list of GOODS) store[list][index] = freeSlots(item_post_unlock_cost[index]);
		for (const list of CUSTOMERS) store[list][index] = freeSlots(customer_pos_cost[index]);
		return { IsSuccess: true };
	}

	@OnUrl(EnumHttpUrl.eStoreDelStaff)
	DelStaff({ storeId, index }: Net.Req_Store_DelStaff): ABS_Res {
		this.RemoveStaff(this.storeOf(storeId), index);
		return { IsSuccess: true };
	}

	@OnUrl(EnumHttpUrl.eStoreReplaceStaff)
	ReplaceStaff({ storeId, index, id }: Net.Req_Store_ReplaceStaff): ABS_Res {
		const store = this.storeOf(storeId);
		this.RemoveStaff(store, index);
		store.staffs[index] = id;
		return { IsSuccess: true };
	}

	@OnUrl(EnumHttpUrl.eStoreUnlockStaff)
	UnlockStaff({ storeId }: Net.Req_Store_UnlockStaff): ABS_Res {
		const { staffs } = this.storeOf(storeId);
		Server_Global.ReduceItem(EnumItemType.eGold, TBuilding.row(storeId).worker_pos_cost[staffs.length]);
		staffs.push(null);
		return { IsSuccess: true };
	}

	@OnUrl(EnumHttpUrl.eStoreAddHero)
	AddHero({ storeId, staffIndex, index, ...hero }: Net.Req_Store_AddHero): ABS_Res {
		const store = this.storeOf(storeId);
		store.heros[staffIndex][index] = hero.id;
		store.heroTargetIds[staffIndex][index] = hero.targetId;
		store.heroTargetCounts[staffIndex][index] = hero.targetCount;
		store.heroUuids[staffIndex][index] = hero.uuid;
		return { IsSuccess: true };
	}

	@OnUrl(EnumHttpUrl.eStoreDelHero)
	DelHero({ storeId, staffIndex, index }: Net.Req_Store_DelHero): ABS_Res {
		const store = this.storeOf(storeId);
		for (const list of CUSTOMERS) removeSlot(store[list][staffIndex], index);
		return { IsSuccess: true };
	}

	@OnUrl(EnumHttpUrl.eStoreUnlockHero)
	UnlockHero({ storeId, staffIndex }: Net.Req_Store_UnlockHero): ABS_Res {
		const store = this.storeOf(storeId);
		const costs = TBuilding.row(storeId).customer_pos_cost[staffIndex];
		Server_Global.ReduceItem(EnumItemType.eGold, costs[store.heros[staffIndex].length]);
		for (const list of CUSTOMERS) store[list][staffIndex].push(null);
		return { IsSuccess: true };
	}

	@OnUrl(EnumHttpUrl.eStoreAddCargo)
	AddCargo({ storeId, staffIndex, index, ...batch }: Net.Req_Store_AddCargo): ABS_Res {
		const store = this.storeOf(storeId);
		store.cargoCounts[staffIndex][index] = batch.count;
		store.cargoTimeStamps[staffIndex][index] = batch.timeStamp;
		store.isAutos[staffIndex][index] = batch.isAuto;
		return { IsSuccess: true };
	}

	/** Marks a batch as ready. */
	@OnUrl(EnumHttpUrl.eStoreProductCargo)
	ProductCargo({ storeId, staffIndex, index, count }: Net.Req_Store_ProductCargo): ABS_Res {
		const store = this.storeOf(storeId);
		store.cargoCounts[staffIndex][index] = count;
		store.cargoTimeStamps[staffIndex][index] = null;
		return { IsSuccess: true };
	}

	@OnUrl(EnumHttpUrl.eStoreDelCargo)
	DelCargo({ storeId, staffIndex, index, product_time }: Net.Req_Store_DelCargo): ABS_Res {
		const store = this.storeOf(storeId);
		removeSlot(store.cargoCounts[staffIndex], index);
		removeSlot(store.isAutos[staffIndex], index);
		removeBatchEnd(store.cargoTimeStamps[staffIndex], index, { time: product_time, now: NetData.TimeStamp });
		return { IsSuccess: true };
	}

	@OnUrl(EnumHttpUrl.eStoreUnlockCargo)
	UnlockCargo({ storeId, staffIndex }: Net.Req_Store_UnlockCargo): ABS_Res {
		const store = this.storeOf(storeId);
		const costs = TBuilding.row(storeId).item_post_unlock_cost[staffIndex];
		Server_Global.ReduceItem(EnumItemType.eGold, costs[store.cargoCounts[staffIndex].length]);
		for (const list of GOODS) store[list][staffIndex].push(null);
		return { IsSuccess: true };
	}

	@OnUrl(EnumHttpUrl.eStoreChangeAutoSign)
	ChangeAutoSign({ storeId, staffIndex, cargoIndex, isAuto }: Net.Req_Store_ChangeAutoSign): ABS_Res {
		this.storeOf(storeId).isAutos[staffIndex][cargoIndex] = isAuto;
		return { IsSuccess: true };
	}

	/** Sells one unit of goods to a customer. The player gets the gold later, with the store's profit. */
	@OnUrl(EnumHttpUrl.eStoreSellCargo)
	SellCargo({ storeId, staffIndex, cargoIndex, heroIndex, ...hero }: Net.Req_Store_SellCargo): ABS_Res {
		const store = this.storeOf(storeId);
		takeOne(store.cargoCounts[staffIndex], cargoIndex);
		takeOne(store.heroTargetCounts[staffIndex], heroIndex);
		Server_Hero.AddHeroTargetItem(hero.heroUuid, hero.heroTagetId);
		return { IsSuccess: true };
	}

	@OnUrl(EnumHttpUrl.eStoreUpdateProfit)
	UpdateProfit({ storeId, profit }: Net.Req_Store_UpdateProfit): ABS_Res {
		this.storeOf(storeId).profit = profit;
		return { IsSuccess: true };
	}

	/** Pays the store's saved profit to the player. Ignores the amount in the request. */
	@OnUrl(EnumHttpUrl.eStoreCollectProfit)
	CollectProfit({ storeId }: Net.Req_Store_CollectProfit): ABS_Res {
		this.payProfit(this.storeOf(storeId));
		return { IsSuccess: true };
	}

	@OnUrl(EnumHttpUrl.eStoreAddExp)
	AddExp({ storeId, exp, level, addExp }: Net.Req_Store_AddExp): ABS_Res {
		const store = this.storeOf(storeId);
		store.exp = exp;
		store.level = level;
		Server_Global.AddItem(EnumItemType.eExp, addExp);
		return { IsSuccess: true };
	}

	/** Buys a skill for a store or a cave. */
	@OnUrl(EnumHttpUrl.eStoreActiveSkill)
	ActiveSkill({ storeId, index }: Net.Req_Store_Skill): Res_Global {
		const { building_skill, building_skill_unlock_level, building_skill_cost } = TBuilding.row(storeId);
		const skills = this.Storage.buildSkill[storeId] ?? [];
		const isReached = this.levelOf(storeId) >= building_skill_unlock_level[index];
		if (!isReached || skills[index] || !Server_Global.CheckItem(...building_skill_cost[index])) {
			return { IsSuccess: false, error: "激活失败" };
		}
		Server_Global.ReduceItem(...building_skill_cost[index]);
		skills[index] = building_skill[index];
		this.Storage.buildSkill[storeId] = skills;
		return { IsSuccess: true };
	}

	/**
	 * Frees the seats of customers who are not in this store according to their records. After a crash, a seat can be
	 * saved without the hero's arrival.
	 */
	private freeLostSeats(id: number, store: Net.StorageData_BuildStore_Data): void {
		store.heroUuids.forEach((uids, staff) => {
			for (let index = (uids?.length ?? 0) - 1; index >= 0; index--) {
				const hero = this.Storage.hero.heroDic[uids[index] ?? 0];
				if (!hero || hero.curBuildTid === id) continue;
				for (const list of CUSTOMERS) removeSlot(store[list][staff], index);
			}
		});
	}

	/**
	 * Removes the worker from a staff seat, with all batches and customers there. Bought slots and seats stay unlocked.
	 */
	private RemoveStaff(store: Net.StorageData_BuildStore_Data, index: number): void {
		for (const list of [...CUSTOMERS, ...GOODS]) store[list][index]?.fill(null);
		store.staffs[index] = null;
	}

	private payProfit(store: Net.StorageData_BuildStore_Data): void {
		if (store.profit) Server_Global.AddItem(EnumItemType.eGold, store.profit);
		store.profit = 0;
	}

	private storeOf(id: number): Net.StorageData_BuildStore_Data {
		return this.Storage.buildStore.stores[id];
	}

	private levelOf(id: number): number {
		const { buildStore, buildCave } = this.Storage;
		return isStore(TBuilding.row(id)) ? buildStore.stores[id].level : buildCave.caves[id].level;
	}
}

/** Marks finished batches as ready. `ends` can be null for a staff seat that never had a worker. */
function markPastAsReady(ends: (number | null)[] | null): void {
	ends?.forEach((end, index) => {
		if (end !== null && end <= NetData.TimeStamp) ends[index] = null;
	});
}

function takeOne(counts: (number | null)[], index: number): void {
	const count = counts[index];
	if (count) counts[index] = count - 1;
}
