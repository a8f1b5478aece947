import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { type EnumBuild, EnumConfig, EnumTaskType, type TBuildingRow, TWorkerSkill } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumStoreCargoSlotState } from "@/Logics/Defines/EnumStoreCargoSlotState";
import { EnumStoreStaffSlotState } from "@/Logics/Defines/EnumStoreStaffSlotState";
import type { WorkerInfo } from "@/Logics/Games/Worker/WorkerInfo";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import type { StorageData_BuildStore_Data } from "@/Logics/Managers/NetManager/NetReqResDataStoreStucture";
import { C_Global } from "@/Logics/MVCS/Control/C_Global";
import { M_BuildStore } from "@/Logics/MVCS/Model/M_BuildStore";
import { M_Skill } from "@/Logics/MVCS/Model/M_Skill";
import { M_Task } from "@/Logics/MVCS/Model/M_Task";
import type { SavedBatches } from "./BatchQueue";
import { CustomerLine, type SavedCustomers } from "./CustomerLine";
import { StaffRow } from "./StaffRow";
import { StoreCargoQueue } from "./StoreCargoQueue";
import type { StoreCargoSlot } from "./StoreCargoSlot";
import { StoreProfit } from "./StoreProfit";
import { StoreSlots } from "./StoreSlots";
import type { StoreStaffSlot } from "./StoreStaffSlot";
import { workerOf } from "./workerOf";

type Saved = StorageData_BuildStore_Data;

/** Distance for calculating the flight time of sold goods, in design units. */
const FLY_DISTANCE = 507;

/** State of a store while the game runs. `M_BuildStore` saves the changes. */
export class BuildStore extends StoreSlots {
	/** By staff seat: true while a customer is about to buy, but no goods are ready. */
	isHurryUp: boolean[] = [];

	/** Cargo slots by staff seat. */
	private mQueues: StoreCargoQueue[] = [];
	/** Customer seats by staff seat. */
	private mLines: CustomerLine[] = [];
	private mProfit!: StoreProfit;

	override InitStore(id: EnumBuild, level: number, exp: number): void {
		super.InitStore(id, level, exp);
		const seats = this.buildConfig.worker_pos_cost;
		this.mQueues = seats.map((_, staffIndex) => new StoreCargoQueue(this, staffIndex));
		this.mLines = seats.map((_, staffIndex) => new CustomerLine(this, staffIndex));
		this.mProfit = new StoreProfit(id);
		this.cargos = this.mQueues.map(({ slots }) => slots);
		this.heros = this.mLines.map(({ slots }) => slots);
		this.isHurryUp = this.mLines.map(() => false);
	}

	InitHero(
		staffs: Saved["staffs"],
		heros: Saved["heros"],
		targetIds: Saved["heroTargetIds"],
		targetCounts: Saved["heroTargetCounts"],
		uuids: Saved["heroUuids"],
	): void {
		for (let s = 0; s < Math.min(heros.length, this.mLines.length); s++) {
			this.InitHeroDetail(workerOf(staffs[s]), s, heros[s], targetIds[s], targetCounts[s], uuids[s]);
		}
	}

	InitHeroDetail(staff: WorkerInfo | null, s: number, ...saved: SavedCustomers): void {
		this.mLines[s].Init(staff, ...saved);
	}

	/** Restores the batches in all cargo slots from the save data. Also updates `autoCount`. */
	InitCargo(
		staffs: Saved["staffs"],
		counts: Saved["cargoCounts"],
		finishTimeStamps: Saved["cargoTimeStamps"],
		autos: Saved["isAutos"],
	): void {
		for (let s = 0; s < Math.min(counts.length, this.mQueues.length); s++) {
			this.InitCargoDetail(workerOf(staffs[s]), s, counts[s], finishTimeStamps[s], autos[s]);
		}
		this.countAutos(this.cargos);
	}

	InitCargoDetail(staff: WorkerInfo | null, s: number, ...saved: SavedBatches): void {
		this.mQueues[s].Init(staff, ...saved);
	}

	/** Updates batches and customers. Runs each frame; `dt` is the frame time in seconds. */
	OnUpdate(dt: number): void {
		const now = NetData.TimeStamp;
		for (let s = 0; s < this.staffs.length; s++) {
			this.mQueues[s].OnUpdate(now);
			this.mLines[s].OnUpdate(dt);
		}
	}

	// ---- workers

	/**
	 * Puts a worker on the staff seat. Loads the seat's batches and customers from the save data, because the local
	 * server has just changed them.
	 */
	ReplaceStaff(s: number, workerId: number): void {
		for (const { isAuto } of this.cargos[s]) if (isAuto) this.ChangeAutoCount(false);

		const saved = NetData.StorageData.buildStore.stores[this.id];
		const staff = workerOf(workerId);
		this.InitCargoDetail(staff, s, saved.cargoCounts[s], saved.cargoTimeStamps[s], saved.isAutos[s]);
		const { heros, heroTargetIds, heroTargetCounts, heroUuids } = saved;
		this.InitHeroDetail(staff, s, heros[s], heroTargetIds[s], heroTargetCounts[s], heroUuids[s]);
		this.AddStaff(s, workerId);
		this.isHurryUp[s] = false; // no customer waits for goods any more
		BFW.EventMgr.Emit(EnumGlobalEvent.eBuildStoreUpdateStoreInfo);
		this.StaffSlotLackCargoAndEmit(s);
	}

	override UnlockStaff(index: number): true {
		super.UnlockStaff(index);
		Get(M_Task).UpdateTaskValue(1, EnumTaskType.eUnlockStaffSlot, this.id);
		return true;
	}

	// ---- goods and cargo slots

	/** Orders a batch of goods for an empty cargo slot. */
	AddCargo(s: number, index: number, isAuto: boolean): StoreCargoSlot {
		const slot = this.mQueues[s].Add(this.staffs[s].staff as WorkerInfo, index, isAuto);
		Get(M_Task).UpdateTaskValue(1, EnumTaskType.eProductCargo, this.itemIdOf(s));
		BFW.EventMgr.Emit(EnumGlobalEvent.eeBuildAddItemUpdate, slot.cargoId);
		return slot;
	}

	DelCargo(s: number, index: number): void {
		this.mQueues[s].Remove(index);
		engine.platform.console.log("DelCargo", s, index);
	}

	/** Starts the next batch after a batch has become ready. Goods fly to a customer who was waiting for them. */
	ProductCargoEnd(s: number): void {
		const customer = this.mLines[s].FindBuying();
		const ready = customer ? this.FindCargo(s, customer.targetId) : null;
		if (customer && ready !== null) {
			customer.cargoIndex = ready;
			if (this.isHurryUp[s]) {
				customer.SetFlyCountDown();
				Get(M_BuildStore).ShowSellCargo(this.id, s, ready);
				this.isHurryUp[s] = false;
			}
		}
		this.mQueues[s].FindAndBeginProduce();
	}

	CalcCargoTimeStampStart(s: number, index: number): number {
		return this.mQueues[s].CalcStart(index);
	}

	UnlockCargo(s: number): true {
		const { unlockPropCount } = this.mQueues[s].Unlock();
		return this.countPurchase(unlockPropCount, EnumTaskType.eUnlockCargoSlot);
	}

	IsCargoAllUnlock(s: number): boolean {
		return this.mQueues[s].IsAllUnlock();
	}

	// ---- customers and sales

	HeroEnter(s: number, index: number, id: number, targetId: number, targetCount: number, uuid: number): void {
		this.heros[s][index].HeroEnter(id, targetId, targetCount, this.staffs[s].staff as WorkerInfo, index, uuid);
	}

	/**
	 * Lets the next customer buy. Does nothing while another customer buys or moves up. `isPause` gives the next customer
	 * time to move up first.
	 */
	FindAndBeginBuying(s: number, isPause = false): Promise<void> {
		return this.mLines[s].FindAndBeginBuying(isPause);
	}

	FindAndBuyAllSlot(): void {
		for (const { index } of this.employedSeats) this.FindAndBeginBuying(index);
	}

	/** Returns the approximate time that sold goods fly to a customer, in seconds. */
	GetFlyTime(): number {
		return FLY_DISTANCE / CommonHelper.GetTableConfig(EnumConfig.item_move_speed);
	}

	/** Sells one unit to the customer, at the current price. */
	SellCargo(s: number, cargoIndex: number, heroIndex: number): void {
		this.cargos[s][cargoIndex].SellOut();
		this.profit += this.staffs[s].staff?.Product?.Price ?? 0;
		this.heros[s][heroIndex].GetTarget();
	}

	DelHero(s: number, index: number): void {
		this.mLines[s].Remove(index);
		engine.platform.console.log("DelHero", s, index);
	}

	UnlockHero(s: number): true {
		const { unlockPropCount } = this.mLines[s].Unlock();
		return this.countPurchase(unlockPropCount, EnumTaskType.eUnlockHeroSlot);
	}

	IsHeroAllUnlock(s: number): boolean {
		return this.mLines[s].IsAllUnlock();
	}

	// ---- gold

	/** Gold that the store has earned and the player has not collected yet. */
	get profit(): number {
		return this.mProfit.Gold;
	}

	set profit(gold: number) {
		this.mProfit.Gold = gold;
	}

	/** Sets the store's earnings to 0, because the player has received the gold. Updates the money on the screen. */
	CollectProfit(): void {
		this.mProfit.Clear();
		Get(C_Global).UpdateMoney();
	}

	// ---- notices about missing goods

	/** Returns the item id of the worker's product if the staff seat has too few batches. Otherwise returns null. */
	StaffSlotLackCargo(s: number | null): number | null {
		if (s === null) return null;

		const { eLock, eEmpty } = EnumStoreCargoSlotState;
		const [fewBatches, manySlots] = CommonHelper.GetTableConfig(EnumConfig.shop_item_hint);
		const slots = this.cargos[s].filter(({ state }) => state > eLock).length;
		const batches = this.cargos[s].filter(({ state }) => state > eEmpty).length;
		return slots >= manySlots && batches <= fewBatches ? this.itemIdOf(s) : null;
	}

	StaffSlotLackCargoAndEmit(s: number): void {
		const goods = this.StaffSlotLackCargo(s);
		if (goods !== null) BFW.EventMgr.EmitInCurFrame(EnumGlobalEvent.eHeroCantBuyItemList, [goods]);
	}

	StoreLackCargo(): void {
		for (const { index } of this.employedSeats) this.StaffSlotLackCargoAndEmit(index);
	}

	// ---- helper functions

	private get employedSeats(): StoreStaffSlot[] {
		return this.staffs.filter(({ state }) => state === EnumStoreStaffSlotState.eEmployed);
	}

	/** Returns the `TItem` id of the worker's product. Returns null if the seat has no worker. */
	private itemIdOf(s: number): number | null {
		const product = this.staffs[s].staff?.Product;
		return (product && TWorkerSkill.getConfig(product.id)?.item_id) ?? null;
	}

	/** Adds the price of an unlocked slot or seat to the store's experience. Also reports the purchase to the tasks. */
	private countPurchase(gold: number, task: EnumTaskType): true {
		this.AddExp(gold);
		Get(M_Task).UpdateTaskValue(1, task, this.id);
		return true;
	}

	// ---- other functions of `StaffedBuilding` that stores override

	protected override levelUp(): void {
		super.levelUp();
		Get(M_Task).UpdateTaskValue(this.lvInfo.lv === 2 ? 2 : 1, EnumTaskType.eUplevelBuild, this.id);
	}

	override UpdateAutoTotal(): void {
		this.autoTotal = Get(M_Skill).GetAutoCount(this.id);
	}

	protected override newStaffRow(row: TBuildingRow): StaffRow {
		return new StaffRow(row);
	}

	protected override saveExp(exp: number): Promise<void> {
		return Get(M_BuildStore).AddExp(this.id, exp);
	}

	protected override emitSeatForSale(index: number): void {
		BFW.EventMgr.Emit(EnumGlobalEvent.eBuildStoreLevelLockStaff, this.id, index);
	}
}
