import { TItem } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { EnumStoreCargoSlotState } from "@/Logics/Defines/EnumStoreCargoSlotState";
import { EnumStoreHeroSlotState } from "@/Logics/Defines/EnumStoreHeroSlotState";
import { EnumStoreStaffSlotState } from "@/Logics/Defines/EnumStoreStaffSlotState";
import type { WorkerInfo } from "@/Logics/Games/Worker/WorkerInfo";
import { BuildBase } from "./BuildBase";
import type { StoreCargoSlot } from "./StoreCargoSlot";
import type { StoreHeroSlot } from "./StoreHeroSlot";
import type { StoreStaffSlot } from "./StoreStaffSlot";

const { eEmpty, eWaitProduce, eSale } = EnumStoreCargoSlotState;

/** Where the guide may point. When nothing was found, the price is higher than any and the places are null. */
export interface GuidePlace {
	consume: number;
	staffIndex: number | null;
}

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
export abstract class StorePlaces extends BuildBase {
	/** The staff seats. Goods places and customer seats belong to one of them. */
	staffs: StoreStaffSlot[] = [];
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

	/** The first goods place that fits, of the last staff seat that has one. */
	private findLast(fits: (slot: StoreCargoSlot) => boolean): CargoPlace {
		const slot = this.cargos.map((column) => column.find(fits)).findLast((found) => found !== undefined);
		return { ...placeAt(slot?.staffIndex, slot), cargoIndex: slot?.index ?? null };
	}
}

interface Slot {
	state: number;
	unlockPropCount: number;
	isShowGuide: boolean;
}

function makes(worker: WorkerInfo | null, itemId: number): boolean {
	const product = worker?.Product;
	return product ? Boolean(TItem.getConfig(itemId)?.building_item_id.includes(product.id)) : false;
}

function placeOf<Kind>(slots: readonly Kind[], fits: (slot: Kind) => boolean): number | null {
	const index = slots.findIndex(fits);
	return index < 0 ? null : index;
}

/** Of equally cheap ones the first. */
function cheapest<Kind extends Slot>(slots: readonly Kind[], state: number): Kind | undefined {
	const locked = slots.filter((slot) => slot.state === state);
	const price = Math.min(...locked.map(({ unlockPropCount }) => unlockPropCount));
	return locked.find(({ unlockPropCount }) => unlockPropCount === price);
}

function placeAt(staffIndex: number | undefined, slot: Slot | undefined): GuidePlace {
	return { consume: slot?.unlockPropCount ?? Number.MAX_SAFE_INTEGER, staffIndex: staffIndex ?? null };
}

/** Moves the finger of the guide; without a target it goes away. */
function pointOnlyAt(slots: readonly Slot[], target?: Slot): void {
	for (const slot of slots) slot.isShowGuide = slot === target;
}
