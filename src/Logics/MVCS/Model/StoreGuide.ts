import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import type { BuildStore } from "@/Logics/Games/Build/BuildStore";
import type { FoundCargoSlot, FoundHeroSlot } from "@/Logics/Games/Build/StoreSlots";
import { Stores } from "./Stores";

/** Moves the pointing hands in a store's window. If `isShow` is false, a function hides its hand. */
export abstract class StoreGuide extends Stores {
	/** Points at a cargo slot whose worker makes the item. The slot can be empty or hold a batch. */
	FindAttachFirstCargo(itemId: number, isShow: boolean): void {
		this.pointAtCargo(isShow ? this.open.FindAttachFirstCargo(itemId) : null);
	}

	/** Points at an empty cargo slot whose worker makes the item. */
	FindAttachFirstCanProduct(itemId: number, isShow: boolean): void {
		this.pointAtCargo(isShow ? this.open.FindAttachFirstCanProduct(itemId) : null);
	}

	FindLockCargoMinConsume(isShow: boolean): void {
		this.pointAtCargo(isShow ? this.open.FindLockCargoMinConsume() : null);
	}

	FindLockHeroMinConsume(isShow: boolean): void {
		this.pointAtHero(isShow ? this.open.FindLockHeroMinConsume() : null);
	}

	FindLockStaffMinConsume(isShow: boolean): void {
		this.pointAtStaff(isShow ? this.open.FindLockStaffMinConsume() : null);
	}

	FindEmptyStaff(isShow: boolean): void {
		this.pointAtStaff(isShow ? this.open.FindEmptyStaff() : null);
	}

	/**
	 * Points at the cheapest thing that the player can unlock in the store. If `isShow` is false, hides the hands in all
	 * stores.
	 */
	FindMinConsumeUnlock(isShow: boolean): void {
		if (!isShow) {
			for (const storeId of this.mStoreMap.keys()) this.HideFinger(storeId);
			this.UpdateStoreAll();
			return;
		}
		const cargo = this.open.FindLockCargoMinConsume();
		const hero = this.open.FindLockHeroMinConsume();
		const staff = this.open.FindLockStaffMinConsume();
		const least = Math.min(cargo.consume, hero.consume, staff.consume);
		if (cargo.consume === least) this.pointAtCargo(cargo);
		else if (hero.consume === least) this.pointAtHero(hero);
		else this.pointAtStaff(staff);
	}

	/** Switches off all pointing hands in a store. Does not update the store's window. */
	HideFinger(storeId: number): void {
		const store = this.mStoreMap.get(storeId);
		store?.HideCargoGuideShow();
		store?.HideHeroGuideShow();
		store?.HideStaffGuideShow();
	}

	UpdateStoreAll(): void {
		BFW.EventMgr.Emit(EnumGlobalEvent.eBuildStoreUpdateFinger, this.mBuildId);
	}

	private get open(): BuildStore {
		return this.GetStore(this.mBuildId);
	}

	private pointAtCargo(slot: FoundCargoSlot | null): void {
		if (!slot) this.open.HideCargoGuideShow();
		else if (slot.staffIndex === null || slot.cargoIndex === null) return;
		else this.open.SetCargoGuideShow(slot.staffIndex, slot.cargoIndex);
		this.UpdateStoreAll();
	}

	private pointAtHero(seat: FoundHeroSlot | null): void {
		if (!seat) this.open.HideHeroGuideShow();
		else if (seat.staffIndex === null || seat.heroIndex === null) return;
		else this.open.SetHeroGuideShow(seat.staffIndex, seat.heroIndex);
		this.UpdateStoreAll();
	}

	private pointAtStaff(seat: { staffIndex: number | null } | null): void {
		if (!seat) this.open.HideStaffGuideShow();
		else if (seat.staffIndex === null) return;
		else this.open.SetStaffGuideShow(seat.staffIndex);
		this.UpdateStoreAll();
	}
}
