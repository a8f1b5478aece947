import { TItem } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { EnumStoreCargoSlotState } from "@/Logics/Defines/EnumStoreCargoSlotState";
import { EnumStoreHeroSlotState } from "@/Logics/Defines/EnumStoreHeroSlotState";
import { EnumStoreStaffSlotState } from "@/Logics/Defines/EnumStoreStaffSlotState";
import type { WorkerInfo } from "@/Logics/Games/Worker/WorkerInfo";
import { StaffedBuilding } from "./StaffedBuilding";
import type { StoreCargoSlot } from "./StoreCargoSlot";
import type { StoreHeroSlot } from "./StoreHeroSlot";
import { cheapest, findInLastColumn, type GuidePlace, placeAt, placeOf, pointOnlyAt } from "./slotSearch";

const { eEmpty, eWaitProduce, eSale } = EnumStoreCargoSlotState;

export interface CargoPlace extends GuidePlace {
	cargoIndex: number | null;
}

export interface HeroPlace extends GuidePlace {
	heroIndex: number | null;
}

/**
 * The places of a store, and how to find one. Each list holds the places that are open, then the next one to unlock.
 * Whoever looks for a place and finds none gets null.
 */
export abstract class StorePlaces extends StaffedBuilding {
	/** The goods places by staff seat. */
	cargos: StoreCargoSlot[][] = [];
	/** The customer seats by staff seat. */
	heros: StoreHeroSlot[][] = [];

	/** The first staff seat where nobody works, even if it is locked. */
	FindEmptyStaff(): { staffIndex: number | null } {
		return { staffIndex: placeOf(this.staffs, ({ state }) => state < EnumStoreStaffSlotState.eEmployed) };
	}

	/** The staff seats whose workers make what a hero wants. */
	FindHeroNeedCargo(itemId: number): number[] {
		return this.staffs.filter(({ staff }) => makes(staff, itemId)).map(({ index }) => index);
	}

	/** A free customer seat. */
	FindHeroSlotIndex(staffIndex: number): number | null {
		return placeOf(this.heros[staffIndex], ({ state, id }) => state === EnumStoreHeroSlotState.eWaitHero && id === 0);
	}

	/** Whether one of these staff seats has a free customer seat. */
	FindHeroSlot(staffIndexes: readonly number[]): boolean {
		if (staffIndexes.some((staffIndex) => this.FindHeroSlotIndex(staffIndex) !== null)) return true;

		engine.platform.console.log("没有找到对应的空位 ", this.name, staffIndexes);
		return false;
	}

	/** A free place for a batch. */
	FindCargoSlotIndex(staffIndex: number): number | null {
		return placeOf(this.cargos[staffIndex], ({ state, leftCount }) => state === eEmpty && leftCount <= 0);
	}

	/** Goods that are for sale. */
	FindSaleCargoIndex(staffIndex: number): number | null {
		return placeOf(this.cargos[staffIndex], ({ state, leftCount }) => state === eSale && leftCount > 0);
	}

	/** Goods that are or will be for sale. */
	FindSaleAndProductCargoIndex(staffIndex: number): number | null {
		return placeOf(this.cargos[staffIndex], ({ state, leftCount }) => state >= eWaitProduce && leftCount > 0);
	}

	/** Goods for sale that are what a hero wants. */
	FindCargo(staffIndex: number, itemId: number): number | null {
		return placeOf(this.cargos[staffIndex], ({ state, staff }) => state === eSale && makes(staff, itemId));
	}

	FindAttachFirstCargo(itemId: number): CargoPlace {
		return this.findLast(({ state, staff }) => state >= eEmpty && makes(staff, itemId));
	}

	FindAttachFirstCanProduct(itemId: number): CargoPlace {
		return this.findLast(({ state, staff }) => state === eEmpty && makes(staff, itemId));
	}

	FindLockCargoMinConsume(): CargoPlace {
		const slot = cheapest(this.cargos.flat(), EnumStoreCargoSlotState.eLock);
		return { ...placeAt(slot?.staffIndex, slot), cargoIndex: slot?.index ?? null };
	}

	FindLockHeroMinConsume(): HeroPlace {
		const slot = cheapest(this.heros.flat(), EnumStoreHeroSlotState.eLock);
		return { ...placeAt(slot?.staffIndex, slot), heroIndex: slot?.index ?? null };
	}

	/** Only seats that can be paid for: not those that wait for the building's level. */
	FindLockStaffMinConsume(): GuidePlace {
		const slot = cheapest(this.staffs, EnumStoreStaffSlotState.eWaitUnlock);
		return placeAt(slot?.index, slot);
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

	private findLast(fits: (slot: StoreCargoSlot) => boolean): CargoPlace {
		const slot = findInLastColumn(this.cargos, fits);
		return { ...placeAt(slot?.staffIndex, slot), cargoIndex: slot?.index ?? null };
	}
}

function makes(worker: WorkerInfo | null, itemId: number): boolean {
	const product = worker?.Product;
	return product ? Boolean(TItem.getConfig(itemId)?.building_item_id.includes(product.id)) : false;
}
