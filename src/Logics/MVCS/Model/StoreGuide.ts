import { BFW } from "@/Core/BaseFrameWork/BFW";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import type { BuildStore } from "@/Logics/Games/Build/BuildStore";
import type { CargoPlace, HeroPlace } from "@/Logics/Games/Build/StorePlaces";
import { Stores } from "./Stores";

/**
 * The finger that shows the player a place in the store whose window is open. Each operation looks for a place and points
 * at it, if there is one; with `isShow` false it takes the finger away.
 */
export abstract class StoreGuide extends Stores {
	/** Goods that are wanted, or the place where they can be made. */
	FindAttachFirstCargo(itemId: number, isShow: boolean): void {
		this.pointAtCargo(isShow ? this.open.FindAttachFirstCargo(itemId) : null);
	}

	/** A free place where the wanted goods can be made. */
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

	/** The cheapest thing to unlock. */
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

	/** Nothing is pointed at in this store, which may be shut, when it opens next. */
	ForgetPlaces(storeId: number): void {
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
