import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import type { BuildStore } from "@/Logics/Games/Build/BuildStore";
import type { CargoPlace, HeroPlace } from "@/Logics/Games/Build/StorePlaces";
import { Stores } from "./Stores";

/**
 * Shows the player where to tap in the store whose window was opened last. Cargo slots, customer seats and staff seats
 * each have their own finger. If `isShow` is true, a `Find…` function searches for a place and moves the finger there.
 * If there is no such place, nothing changes. If `isShow` is false, the function hides the finger.
 */
export abstract class StoreGuide extends Stores {
	/** Points at a cargo slot, empty or with a batch, whose worker makes the item. */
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
	 * Points at the cheapest thing that can be unlocked: a cargo slot, a customer seat or a staff seat. If `isShow` is
	 * false, hides all three fingers.
	 */
	FindMinConsumeUnlock(isShow: boolean): void {
		if (!isShow) {
			this.pointAtCargo(null);
			this.pointAtHero(null);
			this.pointAtStaff(null);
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

	/**
	 * Hides all fingers in a store, even if the store's window is closed. Otherwise the fingers would appear when the
	 * window opens next.
	 */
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

	private pointAtCargo(place: CargoPlace | null): void {
		if (!place) this.open.HideCargoGuideShow();
		else if (place.staffIndex === null || place.cargoIndex === null) return;
		else this.open.SetCargoGuideShow(place.staffIndex, place.cargoIndex);
		this.UpdateStoreAll();
	}

	private pointAtHero(place: HeroPlace | null): void {
		if (!place) this.open.HideHeroGuideShow();
		else if (place.staffIndex === null || place.heroIndex === null) return;
		else this.open.SetHeroGuideShow(place.staffIndex, place.heroIndex);
		this.UpdateStoreAll();
	}

	private pointAtStaff(place: { staffIndex: number | null } | null): void {
		if (!place) this.open.HideStaffGuideShow();
		else if (place.staffIndex === null) return;
		else this.open.SetStaffGuideShow(place.staffIndex);
		this.UpdateStoreAll();
	}
}
