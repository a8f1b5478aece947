import { TItem } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { EnumStoreCargoSlotState } from "@/Logics/Defines/EnumStoreCargoSlotState";
import { EnumStoreHeroSlotState } from "@/Logics/Defines/EnumStoreHeroSlotState";
import { EnumStoreStaffSlotState } from "@/Logics/Defines/EnumStoreStaffSlotState";
import type { WorkerInfo } from "@/Logics/Games/Worker/WorkerInfo";
import { StaffedBuilding } from "./StaffedBuilding";
import type { StoreCargoSlot } from "./StoreCargoSlot";
import type { StoreHeroSlot } from "./StoreHeroSlot";
import { cheapest, type FoundSlot, findInLastColumn, foundSlotOf, indexOrNull, pointOnlyAt } from "./slotSearch";

const { eEmpty, eWaitProduce, eSale } = EnumStoreCargoSlotState;

export interface FoundCargoSlot extends FoundSlot {
	cargoIndex: number | null;
}

export interface FoundHeroSlot extends FoundSlot {
	heroIndex: number | null;
}

/**
 * Base class of `BuildStore` that searches for seats and cargo slots. An index of null means that the search found
 * nothing.
 */
export abstract class StoreSlots extends StaffedBuilding {
	/** Cargo slots by staff seat: all open slots, then the next slot to unlock, if there is one. */
	cargos: StoreCargoSlot[][] = [];
	/** Customer seats by staff seat: all open seats, then the next seat to unlock, if there is one. */
	heros: StoreHeroSlot[][] = [];

	/** Finds the first staff seat without a worker. This seat can still be locked. */
	FindEmptyStaff(): { staffIndex: number | null } {
		return { staffIndex: indexOrNull(this.staffs, ({ state }) => state < EnumStoreStaffSlotState.eEmployed) };
	}

	/** Returns the indexes of the staff seats whose workers produce this item. */
	FindHeroNeedCargo(itemId: number): number[] {
		return this.staffs.filter(({ staff }) => producesItem(staff, itemId)).map(({ index }) => index);
	}

	/** Returns the index of the first free customer seat of a staff seat. */
	FindHeroSlotIndex(staffIndex: number): number | null {
		return indexOrNull(
			this.heros[staffIndex],
			({ state, id }) => state === EnumStoreHeroSlotState.eWaitHero && id === 0,
		);
	}

	/** Returns whether any of these staff seats has a free customer seat. */
	FindHeroSlot(staffIndexes: readonly number[]): boolean {
		if (staffIndexes.some((staffIndex) => this.FindHeroSlotIndex(staffIndex) !== null)) return true;

		engine.platform.console.log("没有找到对应的空位 ", this.name, staffIndexes);
		return false;
	}

	/** Returns the index of the first empty cargo slot of a staff seat. */
	FindCargoSlotIndex(staffIndex: number): number | null {
		return indexOrNull(this.cargos[staffIndex], ({ state, leftCount }) => state === eEmpty && leftCount <= 0);
	}

	/** Returns the index of the first cargo slot with goods for sale. */
	FindSaleCargoIndex(staffIndex: number): number | null {
		return indexOrNull(this.cargos[staffIndex], ({ state, leftCount }) => state === eSale && leftCount > 0);
	}

	/** Returns the index of the first cargo slot that holds a batch, finished or not. */
	FindSaleAndProductCargoIndex(staffIndex: number): number | null {
		return indexOrNull(this.cargos[staffIndex], ({ state, leftCount }) => state >= eWaitProduce && leftCount > 0);
	}

	/** Returns the index of the first cargo slot where this item is for sale. */
	FindCargo(staffIndex: number, itemId: number): number | null {
		return indexOrNull(this.cargos[staffIndex], ({ state, staff }) => state === eSale && producesItem(staff, itemId));
	}

	/** Finds an open cargo slot whose worker produces this item. The slot can be empty or hold a batch. */
	FindAttachFirstCargo(itemId: number): FoundCargoSlot {
		return this.findCargoSlot(({ state, staff }) => state >= eEmpty && producesItem(staff, itemId));
	}

	/** Finds an empty cargo slot whose worker produces this item. */
	FindAttachFirstCanProduct(itemId: number): FoundCargoSlot {
		return this.findCargoSlot(({ state, staff }) => state === eEmpty && producesItem(staff, itemId));
	}

	/** Finds the cheapest locked cargo slot. */
	FindLockCargoMinConsume(): FoundCargoSlot {
		const slot = cheapest(this.cargos.flat(), EnumStoreCargoSlotState.eLock);
		return { ...foundSlotOf(slot?.staffIndex, slot), cargoIndex: slot?.index ?? null };
	}

	/** Finds the cheapest locked customer seat. */
	FindLockHeroMinConsume(): FoundHeroSlot {
		const slot = cheapest(this.heros.flat(), EnumStoreHeroSlotState.eLock);
		return { ...foundSlotOf(slot?.staffIndex, slot), heroIndex: slot?.index ?? null };
	}

	/** Finds the cheapest locked staff seat. Ignores seats that need a higher building level. */
	FindLockStaffMinConsume(): FoundSlot {
		const slot = cheapest(this.staffs, EnumStoreStaffSlotState.eWaitUnlock);
		return foundSlotOf(slot?.index, slot);
	}

	SetStaffGuideShow(index: number): void {
		pointOnlyAt(this.staffs, this.staffs[index]);
	}

	SetCargoGuideShow(staffIndex: number, index: number): void {
		pointOnlyAt(this.cargos.flat(), this.cargos[staffIndex][index]);
	}

	SetHeroGuideShow(staffIndex: number, index: number): void {
		pointOnlyAt(this.heros.flat(), this.heros[staffIndex][index]);
	}

	HideStaffGuideShow(): void {
		pointOnlyAt(this.staffs);
	}

	HideCargoGuideShow(): void {
		pointOnlyAt(this.cargos.flat());
	}

	HideHeroGuideShow(): void {
		pointOnlyAt(this.heros.flat());
	}

	private findCargoSlot(fits: (slot: StoreCargoSlot) => boolean): FoundCargoSlot {
		const slot = findInLastColumn(this.cargos, fits);
		return { ...foundSlotOf(slot?.staffIndex, slot), cargoIndex: slot?.index ?? null };
	}
}

function producesItem(worker: WorkerInfo | null, itemId: number): boolean {
	const product = worker?.Product;
	return product ? Boolean(TItem.getConfig(itemId)?.building_item_id.includes(product.id)) : false;
}
