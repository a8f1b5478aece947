import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumHttpUrl, EnumReport, EnumTaskType, TBuilding } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { emitEach } from "@/Logics/Commons/emitEach";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumStoreStaffSlotState } from "@/Logics/Defines/EnumStoreStaffSlotState";
import { BuildStore } from "@/Logics/Games/Build/BuildStore";
import type { StoreHeroSlot } from "@/Logics/Games/Build/StoreHeroSlot";
import { Managers } from "@/Logics/Managers/Managers";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import type { Req_Store_AddStaff } from "@/Logics/Managers/NetManager/NetReqResDataStoreStucture";
import {
	ReportParms_StoreLock_hero,
	ReportParms_StoreLock_Prop,
	ReportParms_StoreLock_Worker,
} from "@/Logics/Managers/ReportManager/ReportParms";
import { M_Skill } from "./M_Skill";
import { M_Task } from "./M_Task";
import { StoreGuide } from "./StoreGuide";
import { sellToCustomer } from "./sellToCustomer";
import { updateStaffRedPoint } from "./updateStaffRedPoint";

/** Time that a customer needs to leave the seat, in seconds. */
const LEAVE_S = 0.5;

/**
 * Model of all stores, bought or not. `staffIndex` is the index of a staff seat. Each staff seat has its own cargo
 * slots and customer seats.
 * The player's purchases and orders change the live store before the server answers. Otherwise a fast second tap would
 * see the old state.
 */
export class M_BuildStore extends StoreGuide {
	override async OnInitData(): Promise<void> {
		await Managers.NetMgr.Request(EnumHttpUrl.eStoreGetInitData);
		for (const [key, data] of Object.entries(NetData.StorageData.buildStore.stores)) {
			const id = Number(key);
			if (!TBuilding.getConfig(id)) continue; // saved by a newer version of the game; stays in the save data

			const store = new BuildStore();
			store.InitStore(id, data.level, data.exp);
			store.InitStaff(data.staffs);
			store.InitHero(data.staffs, data.heros, data.heroTargetIds, data.heroTargetCounts, data.heroUuids);
			store.InitCargo(data.staffs, data.cargoCounts, data.cargoTimeStamps, data.isAutos);
			store.FindAndBuyAllSlot();
			this.mStoreMap.set(id, store);
			store.StoreLackCargo();
		}
	}

	OnUpdate(dt: number): void {
		for (const store of this.mStoreMap.values()) store.OnUpdate(dt);
	}

	/** Checks a newly opened store for missing goods. Ignores buildings that are not stores. */
	UnlockStore(buildingId: number): void {
		this.mStoreMap.get(buildingId)?.StoreLackCargo();
	}

	/** Puts a worker on an empty staff seat. Returns false if the seat is locked or taken. */
	async AddStaff(storeId: number, staffIndex: number, workerId: number): Promise<boolean> {
		if (!this.GetStore(storeId).CanAddStaff(staffIndex)) return false;

		await this.changeStaff(EnumHttpUrl.eStoreAddStaff, { storeId, index: staffIndex, id: workerId });
		this.UpdateRedPoint(storeId);
		Get(M_Task).UpdateTaskValue(1, EnumTaskType.eAddStaffToSlot, storeId);
		return true;
	}

	async ReplaceStaff(storeId: number, staffIndex: number, workerId: number): Promise<true> {
		await this.changeStaff(EnumHttpUrl.eStoreReplaceStaff, { storeId, index: staffIndex, id: workerId });
		return true;
	}

	/** Buys a staff seat. If gold is missing, offers an ad or shows a toast. Returns false if nothing was bought. */
	async UnlockStaff(storeId: number, staffIndex: number): Promise<boolean> {
		const store = this.GetStore(storeId);
		if (store.IsStaffAllUnlock()) {
			engine.platform.console.error("职员栏位已经全部都解锁，无法再解锁，错误，检查代码");
			return false;
		}
		const { state, unlockProp, unlockPropCount } = store.staffs[staffIndex];
		// An earlier tap may have bought the seat. A fast second tap must not buy the next seat.
		if (state !== EnumStoreStaffSlotState.eWaitUnlock) return false;
		if (!CommonHelper.CheckIsEnoughItem(unlockProp, unlockPropCount, true)) return false;

		const saving = Managers.NetMgr.Request(EnumHttpUrl.eStoreUnlockStaff, { storeId });
		store.UnlockStaff(staffIndex);
		await saving;
		BFW.EventMgr.Emit(EnumGlobalEvent.eBuildStoreUnlockStaff);
		Managers.ReportMgr.Report(EnumReport.es商店职员位解锁, new ReportParms_StoreLock_Worker(storeId, staffIndex));
		return true;
	}

	/** Orders a batch of goods. Returns false if no cargo slot is free. */
	async AddCargo(storeId: number, staffIndex: number, isAuto: boolean): Promise<boolean> {
		const store = this.GetStore(storeId);
		const index = store.FindCargoSlotIndex(staffIndex);
		if (index === null) return false;

		const { leftCount: count, finishTimeStamp: timeStamp } = store.AddCargo(staffIndex, index, isAuto);
		await Managers.NetMgr.Request(EnumHttpUrl.eStoreAddCargo, { storeId, staffIndex, index, count, timeStamp, isAuto });
		this.UpdateStoreCargo(storeId, staffIndex);
		return true;
	}

	/**
	 * Returns when the worker can begin the batch in this cargo slot, in milliseconds. The batches in the earlier slots
	 * come first.
	 */
	CalcCargoTimeStampStart(storeId: number, staffIndex: number, index: number): number {
		return index === 0 ? NetData.TimeStamp : this.GetStore(storeId).CalcCargoTimeStampStart(staffIndex, index);
	}

	async DelCargo(storeId: number, staffIndex: number, index: number): Promise<true> {
		const store = this.GetStore(storeId);
		const product_time = store.cargos[staffIndex][index].productTime * 1000;
		const saving = Managers.NetMgr.RequestSavedLater(EnumHttpUrl.eStoreDelCargo, {
			storeId,
			staffIndex,
			index,
			product_time,
		});
		store.DelCargo(staffIndex, index);
		await saving;
		this.UpdateStoreCargo(storeId, staffIndex);
		store.StaffSlotLackCargoAndEmit(staffIndex);
		return true;
	}

	/** Saves that a batch is ready for sale, and starts the next batch. */
	async ProductCargoEnd(storeId: number, staffIndex: number, index: number): Promise<void> {
		const store = this.GetStore(storeId);
		const count = store.cargos[staffIndex][index].leftCount;
		await Managers.NetMgr.RequestSavedLater(EnumHttpUrl.eStoreProductCargo, { storeId, staffIndex, index, count });
		store.ProductCargoEnd(staffIndex);
		this.UpdateStoreCargo(storeId, staffIndex);
	}

	/**
	 * Buys the next cargo slot of a staff seat. If gold is missing, offers an ad or shows a toast. Returns false if
	 * nothing was bought.
	 */
	async UnlockCargo(storeId: number, staffIndex: number): Promise<boolean> {
		const store = this.GetStore(storeId);
		if (store.IsCargoAllUnlock(staffIndex)) {
			engine.platform.console.error("货物栏位已经全部都解锁，无法再解锁，错误，检查代码");
			return false;
		}
		const index = store.cargos[staffIndex].length - 1;
		const { unlockProp, unlockPropCount } = store.cargos[staffIndex][index];
		if (!CommonHelper.CheckIsEnoughItem(unlockProp, unlockPropCount, true)) {
			engine.platform.console.log("没有足够的金币解锁货物栏位");
			return false;
		}
		const saving = Managers.NetMgr.Request(EnumHttpUrl.eStoreUnlockCargo, { storeId, staffIndex });
		store.UnlockCargo(staffIndex);
		await saving;
		this.UpdateStoreCargo(storeId, staffIndex);
		const params = new ReportParms_StoreLock_Prop(storeId, staffIndex, index);
		Managers.ReportMgr.Report(EnumReport.es商店道具位解锁, params);
		store.StaffSlotLackCargoAndEmit(staffIndex);
		return true;
	}

	UpdateStoreCargo(storeId: number, staffIndex: number): void {
		BFW.EventMgr.EmitInCurFrame(EnumGlobalEvent.eBuildStoreUpdateCargo, storeId, staffIndex);
	}

	/** Returns whether one more cargo slot of the store may order new batches automatically. */
	CanSetAuto(storeId: number): boolean {
		return this.GetStore(storeId).autoCount < Get(M_Skill).GetAutoCount(storeId);
	}

	/**
	 * Turns automatic orders for a cargo slot on or off. `isAuto` is the state before the change. Returns false if one
	 * more automatic slot would exceed the store's limit. Returns undefined if the cargo slot does not exist.
	 */
	async ChangeAutoSign(
		storeId: number,
		staffIndex: number,
		cargoIndex: number,
		isAuto: boolean,
	): Promise<boolean | undefined> {
		if (!isAuto && !this.CanSetAuto(storeId)) return false;

		const store = this.GetStore(storeId);
		const cargo = store.cargos[staffIndex]?.[cargoIndex];
		if (!cargo) return undefined;

		const change = { storeId, staffIndex, cargoIndex, isAuto: !cargo.isAuto };
		const saving = Managers.NetMgr.Request(EnumHttpUrl.eStoreChangeAutoSign, change);
		cargo.isAuto = !cargo.isAuto;
		store.ChangeAutoCount(cargo.isAuto);
		await saving;
		if (!isAuto) Managers.TaskMgr.SetAutoProduct(storeId);
		this.UpdateStoreCargo(storeId, staffIndex);
		BFW.EventMgr.Emit(EnumGlobalEvent.eBuildStoreUpdateStoreInfo);
		return true;
	}

	UpdateAutoTotal(storeId: number): void {
		this.GetStore(storeId).UpdateAutoTotal();
		BFW.EventMgr.Emit(EnumGlobalEvent.eBuildStoreUpdateStoreInfo);
	}

	/**
	 * Buys the next customer seat of a staff seat. If gold is missing, offers an ad or shows a toast. Returns false if
	 * nothing was bought.
	 */
	async UnlockHero(storeId: number, staffIndex: number): Promise<boolean> {
		const store = this.GetStore(storeId);
		const seat = store.heros[staffIndex].at(-1);
		if (!seat || store.IsHeroAllUnlock(staffIndex)) {
			engine.platform.console.error("英雄栏位已经全部都解锁，无法再解锁，错误，检查代码");
			return false;
		}
		if (!CommonHelper.CheckIsEnoughItem(seat.unlockProp, seat.unlockPropCount, true)) return false;

		const saving = Managers.NetMgr.Request(EnumHttpUrl.eStoreUnlockHero, { storeId, staffIndex });
		store.UnlockHero(staffIndex);
		await saving;
		BFW.EventMgr.EmitInCurFrame(EnumGlobalEvent.eBuildSeatUpdate, productOf(store, staffIndex));
		return true;
	}

	/** Lets a waiting hero take a new customer seat. Called when the seat's animation is over. */
	AfterUnlockHero(storeId: number, staffIndex: number, { index }: StoreHeroSlot): void {
		callWaitingHeroes(storeId);
		const seat = new ReportParms_StoreLock_hero(storeId, staffIndex, index);
		Managers.ReportMgr.Report(EnumReport.es商店顾客位解锁, seat);
	}

	/** Saves the store's current level and experience, and gives the player `addExp` fame. */
	async AddExp(storeId: number, addExp: number): Promise<void> {
		const { exp, lv: level } = this.GetStore(storeId).lvInfo;
		await Managers.NetMgr.Request(EnumHttpUrl.eStoreAddExp, { storeId, exp, level, addExp });
		BFW.EventMgr.Emit(EnumGlobalEvent.eBuildStoreUpdateLvInfo, storeId);
	}

	UpdateProfit(storeId: number): void {
		const { profit } = this.GetStore(storeId);
		Managers.NetMgr.RequestSavedLater(EnumHttpUrl.eStoreUpdateProfit, { storeId, profit });
		BFW.EventMgr.Emit(EnumGlobalEvent.eBuildStoreUpdateProfit, storeId);
	}

	async CollectProfit(storeId: number): Promise<void> {
		const store = this.GetStore(storeId);
		const saving = Managers.NetMgr.RequestPaid(EnumHttpUrl.eStoreCollectProfit, { storeId, profit: store.profit });
		store.CollectProfit();
		await saving;
	}

	/** Updates the store's red point for staff seats that are for sale or have no worker. */
	UpdateRedPoint(storeId: number): void {
		updateStaffRedPoint(this.GetStore(storeId));
	}

	/**
	 * Gives the hero a free customer seat at a worker who makes the wanted item. Returns false if there is no such seat.
	 */
	async HeroEnter(storeId: number, id: number, targetId: number, targetCount: number, uuid: number): Promise<boolean> {
		const store = this.GetStore(storeId);
		const staffIndex = this.staffFor(storeId, targetId).find((staff) => store.FindHeroSlotIndex(staff) !== null);
		if (staffIndex === undefined) {
			engine.platform.console.log(`商店<${storeId}>没有空位给英雄<${uuid}>`);
			return false;
		}
		const index = store.FindHeroSlotIndex(staffIndex) as number;
		store.HeroEnter(staffIndex, index, id, targetId, targetCount, uuid);
		const customer = { id, targetId, targetCount, uuid };
		await Managers.NetMgr.RequestSavedLater(EnumHttpUrl.eStoreAddHero, { storeId, staffIndex, index, ...customer });
		BFW.EventMgr.EmitInCurFrame(EnumGlobalEvent.eBuildStoreHeroEnter, storeId, staffIndex, index);
		store.FindAndBeginBuying(staffIndex, false);
		return true;
	}

	/** Lets goods fly to a customer shortly before the customer pays. Returns false if no goods are ready. */
	HeroPreOrder(storeId: number, staffIndex: number, _heroIndex: number): boolean {
		const store = this.GetStore(storeId);
		const cargoIndex = store.FindSaleCargoIndex(staffIndex);
		if (cargoIndex === null) {
			engine.platform.console.log("英雄预购买失败，当前没有对应的商品出售");
			store.isHurryUp[staffIndex] = true;
			return false;
		}
		this.ShowSellCargo(storeId, staffIndex, cargoIndex);
		return true;
	}

	/**
	 * Sells one unit to a customer. If no goods are ready, the customer leaves. `isShowSell` must be false if the goods
	 * are flying already.
	 */
	HeroBuyCargo(storeId: number, staffIndex: number, heroIndex: number, isShowSell = true): Promise<void> {
		return sellToCustomer(this, this.GetStore(storeId).heros[staffIndex][heroIndex], isShowSell);
	}

	async SellCargo(storeId: number, staffIndex: number, cargoIndex: number, heroIndex: number): Promise<void> {
		const store = this.GetStore(storeId);
		const { id, uuid: heroUuid, targetId: heroTagetId } = store.heros[staffIndex][heroIndex];
		const sale = { storeId, staffIndex, cargoIndex, heroIndex, heroUuid, heroTagetId };
		const saving = Managers.NetMgr.RequestSavedLater(EnumHttpUrl.eStoreSellCargo, sale);
		store.SellCargo(staffIndex, cargoIndex, heroIndex);
		await saving;
		this.UpdateStoreCargo(storeId, staffIndex);
		Get(M_Task).UpdateTaskValue(1, EnumTaskType.eSellProp, heroTagetId, id);
	}

	/** Removes a customer from the seat. Soon after that, a waiting hero can take a free seat. */
	async HeroOut(storeId: number, staffIndex: number, heroIndex: number): Promise<void> {
		const store = this.GetStore(storeId);
		const { uuid } = store.heros[staffIndex][heroIndex];
		const product = productOf(store, staffIndex);
		const saving = Managers.NetMgr.RequestSavedLater(EnumHttpUrl.eStoreDelHero, {
			storeId,
			staffIndex,
			index: heroIndex,
		});
		store.DelHero(staffIndex, heroIndex);
		await saving;
		BFW.EventMgr.EmitInCurFrame(EnumGlobalEvent.eBuildStoreHeroExitBuilding, uuid, storeId, product);
		BFW.EventMgr.EmitInCurFrame(EnumGlobalEvent.eBuildStoreHeroOut, storeId, staffIndex);
		BFW.EventMgr.EmitInCurFrame(EnumGlobalEvent.eBuildSeatUpdate, product);
		await engine.waits.wait(LEAVE_S);
		callWaitingHeroes(storeId);
	}

	/** Lets the store's window show how the goods fly to the customer. */
	ShowSellCargo(storeId: number, staffIndex: number, cargoIndex: number): void {
		BFW.EventMgr.EmitInCurFrame(EnumGlobalEvent.eBuildStoreSellCargo, storeId, staffIndex, cargoIndex);
	}

	/** Changes the worker of a staff seat. The customers of the old worker must leave. */
	private async changeStaff(
		url: EnumHttpUrl.eStoreAddStaff | EnumHttpUrl.eStoreReplaceStaff,
		seat: Req_Store_AddStaff,
	): Promise<void> {
		const { storeId, index, id } = seat;
		const store = this.GetStore(storeId);
		const evicted = this.GetEvictHeroList(storeId, index);
		const saving = Managers.NetMgr.Request(url, seat);
		store.ReplaceStaff(index, id);
		await saving;
		BFW.EventMgr.EmitInCurFrame(EnumGlobalEvent.eBuildStoreHeroEvictBuilding, evicted, storeId);
		BFW.EventMgr.EmitInCurFrame(EnumGlobalEvent.eBuildSeatUpdate, productOf(store, index));
		callWaitingHeroes(storeId);
	}
}

/** Lets the heroes who wait at a store look for a free seat in the next frame. */
function callWaitingHeroes(storeId: number): void {
	emitEach(EnumGlobalEvent.eBuildStoreCheckLineUpHero, storeId);
}

/** Returns the product id of the worker on a staff seat. Returns undefined if there is none. */
function productOf(store: BuildStore, staffIndex: number): number | undefined {
	return store.staffs[staffIndex].staff?.Product?.id;
}
