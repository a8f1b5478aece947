import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumHttpUrl, EnumReport, EnumTaskType, TBuilding } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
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
import { showStaffHint } from "./showStaffHint";

/** Seconds that a customer needs to leave the seat. */
const LEAVE_S = 0.5;

/**
 * The stores, bought or not. Whatever happens in one is checked here, told to the server, and then done in the live store.
 * Where places move up or open, that is done before the answer comes: else whoever acts meanwhile finds the store as it was.
 * `staffIndex` is always a staff seat; goods places and customer seats count within it.
 */
export class M_BuildStore extends StoreGuide {
	override async OnInitData(): Promise<void> {
		await Managers.NetMgr.Request(EnumHttpUrl.eStoreGetInitData);
		for (const [key, data] of Object.entries(NetData.StorageData.buildStore.stores)) {
			const id = Number(key);
			if (!TBuilding.getConfig(id)) continue; // a newer version knows it, and will find it again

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

	/** In every store batches become ready and customers make up their minds. */
	OnUpdate(dt: number): void {
		for (const store of this.mStoreMap.values()) store.OnUpdate(dt);
	}

	/** The building is open now; other buildings than stores are ignored. */
	UnlockStore(buildingId: number): void {
		this.mStoreMap.get(buildingId)?.StoreLackCargo();
	}

	/** Puts the first worker on an open seat. */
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

	/** Offers an ad when gold is short. */
	async UnlockStaff(storeId: number, staffIndex: number): Promise<boolean> {
		const store = this.GetStore(storeId);
		if (store.IsStaffAllUnlock()) {
			engine.platform.console.error("职员栏位已经全部都解锁，无法再解锁，错误，检查代码");
			return false;
		}
		const { state, unlockProp, unlockPropCount } = store.staffs[staffIndex];
		if (state !== EnumStoreStaffSlotState.eWaitUnlock) return false; // a second tap must not buy the next one
		if (!CommonHelper.CheckIsEnoughItem(unlockProp, unlockPropCount, true)) return false;

		const saving = Managers.NetMgr.Request(EnumHttpUrl.eStoreUnlockStaff, { storeId });
		store.UnlockStaff(staffIndex);
		await saving;
		BFW.EventMgr.Emit(EnumGlobalEvent.eBuildStoreUnlockStaff);
		Managers.ReportMgr.Report(EnumReport.es商店职员位解锁, new ReportParms_StoreLock_Worker(storeId, staffIndex));
		return true;
	}

	/** Orders a batch, if a place is free. */
	async AddCargo(storeId: number, staffIndex: number, isAuto: boolean): Promise<boolean> {
		const store = this.GetStore(storeId);
		const index = store.FindCargoSlotIndex(staffIndex);
		if (index === null) return false;

		const { leftCount: count, finishTimeStamp: timeStamp } = store.AddCargo(staffIndex, index, isAuto);
		await Managers.NetMgr.Request(EnumHttpUrl.eStoreAddCargo, { storeId, staffIndex, index, count, timeStamp, isAuto });
		this.UpdateStoreCargo(storeId, staffIndex);
		return true;
	}

	/** A seat makes one batch after the other. */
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

	/** The batch is ready. */
	async ProductCargoEnd(storeId: number, staffIndex: number, index: number): Promise<void> {
		const store = this.GetStore(storeId);
		const count = store.cargos[staffIndex][index].leftCount;
		await Managers.NetMgr.RequestSavedLater(EnumHttpUrl.eStoreProductCargo, { storeId, staffIndex, index, count });
		store.ProductCargoEnd(staffIndex);
		this.UpdateStoreCargo(storeId, staffIndex);
	}

	/** Offers an ad when gold is short. */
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
		const place = new ReportParms_StoreLock_Prop(storeId, staffIndex, index);
		Managers.ReportMgr.Report(EnumReport.es商店道具位解锁, place);
		store.StaffSlotLackCargoAndEmit(staffIndex);
		return true;
	}

	UpdateStoreCargo(storeId: number, staffIndex: number): void {
		BFW.EventMgr.EmitInCurFrame(EnumGlobalEvent.eBuildStoreUpdateCargo, storeId, staffIndex);
	}

	/** Whether one more place may order by itself. */
	CanSetAuto(storeId: number): boolean {
		return this.GetStore(storeId).autoCount < Get(M_Skill).GetAutoCount(storeId);
	}

	/** Switches a place that orders by itself. `isAuto` is what the player sees, so false means to switch it on. */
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

		const place = { storeId, staffIndex, cargoIndex };
		const saving = Managers.NetMgr.Request(EnumHttpUrl.eStoreChangeAutoSign, { ...place, isAuto: !cargo.isAuto });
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

	/** Offers an ad when gold is short. */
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

	/** The window has shown the new seat. */
	AfterUnlockHero(storeId: number, staffIndex: number, { index }: StoreHeroSlot): void {
		callQueue(storeId);
		const seat = new ReportParms_StoreLock_hero(storeId, staffIndex, index);
		Managers.ReportMgr.Report(EnumReport.es商店顾客位解锁, seat);
	}

	/** The live store has gained experience already. */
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

	/** A staff seat waits to be paid for, or for a worker. */
	UpdateRedPoint(storeId: number): void {
		showStaffHint(this.GetStore(storeId));
	}

	/** Seats a hero with the first worker who makes what he wants and has a free seat. False: there is none. */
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

	/** Shortly before a customer pays, the goods start flying. False: there are none yet. */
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

	/** Sells a customer one unit, or sends him away. `isShowSell` is false when the goods are flying already. */
	HeroBuyCargo(storeId: number, staffIndex: number, heroIndex: number, isShowSell = true): Promise<void> {
		return sellToCustomer(this, this.GetStore(storeId).heros[staffIndex][heroIndex], isShowSell);
	}

	async SellCargo(storeId: number, staffIndex: number, cargoIndex: number, heroIndex: number): Promise<void> {
		const store = this.GetStore(storeId);
		const { id, uuid: heroUuid, targetId: heroTagetId } = store.heros[staffIndex][heroIndex];
		const place = { storeId, staffIndex, cargoIndex, heroIndex };
		const saving = Managers.NetMgr.RequestSavedLater(EnumHttpUrl.eStoreSellCargo, { ...place, heroUuid, heroTagetId });
		store.SellCargo(staffIndex, cargoIndex, heroIndex);
		await saving;
		this.UpdateStoreCargo(storeId, staffIndex);
		Get(M_Task).UpdateTaskValue(1, EnumTaskType.eSellProp, heroTagetId, id);
	}

	/** The customer leaves the seat, and soon somebody from outside may have it. */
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
		callQueue(storeId);
	}

	/** The goods fly to the customer. */
	ShowSellCargo(storeId: number, staffIndex: number, cargoIndex: number): void {
		BFW.EventMgr.EmitInCurFrame(EnumGlobalEvent.eBuildStoreSellCargo, storeId, staffIndex, cargoIndex);
	}

	/** The live store makes the places of the seat anew from what the server has written. */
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
		callQueue(storeId);
	}
}

/** Whoever queues at the store may find a seat. Each store calls its own queue, also when several do so in one frame. */
async function callQueue(storeId: number): Promise<void> {
	await engine.waits.nextFrame();
	BFW.EventMgr.EmitInCurFrame(EnumGlobalEvent.eBuildStoreCheckLineUpHero, storeId);
}

/** What the worker on the seat makes. */
function productOf(store: BuildStore, staffIndex: number): number | undefined {
	return store.staffs[staffIndex].staff?.Product?.id;
}
