import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { EnumStoreHeroSlotState } from "@/Logics/Defines/EnumStoreHeroSlotState";
import type { WorkerInfo } from "@/Logics/Games/Worker/WorkerInfo";
import { M_BuildStore } from "@/Logics/MVCS/Model/M_BuildStore";
import type { BuildStore } from "./BuildStore";

/** Length of one step of the countdown before a purchase, in seconds. */
const BUY_STEP_S = 0.2;
/** Length of one step of the countdown until flying goods arrive, in seconds. */
const FLY_STEP_S = 0.1;
/** Longest time between the arrival of flying goods and the end of the customer's countdown, in seconds. */
const MAX_EARLY_S = 0.3;

/** Customer seat in a store. The customer waits for their turn, then buys one unit after another. */
export class StoreHeroSlot {
	state = EnumStoreHeroSlotState.eWaitHero;
	mStaff: WorkerInfo | null = null;
	targetId = 0;
	/** Number of units that the customer still wants to buy. */
	targetCount = 0;
	/** Remaining time of the countdown before the next purchase, in seconds. */
	BuyTime = 0;
	/** Remaining flight time of goods for which the customer had to wait, in seconds. */
	flyCargoTime = 0;
	/** Index of a cargo slot that had goods for the customer when the latest batch became ready. Not used. */
	cargoIndex: number | null = null;

	readonly unlockProp = EnumItemType.eGold;
	unlockPropCount = 0;
	/** True if the pointing hand for the novice task points at this seat. */
	isShowGuide = false;

	/** True if `HeroPreOrder` has already let the next unit fly to the customer. */
	private mIsPreOrder = false;
	/** Length of one step of the running countdown, in seconds. 0 while no countdown runs. */
	private mStep = 0;
	private mPassed = 0;

	constructor(
		readonly mBuildStore: BuildStore,
		readonly staffIndex: number,
		public index: number,
		/** Uid of the hero on the seat. 0 while the seat is free. */
		public uuid = 0,
		/** Id of the hero's `THero` row. 0 while the seat is free. */
		public id = 0,
	) {}

	CreateEmpty(): this {
		this.state = EnumStoreHeroSlotState.eWaitHero;
		return this;
	}

	CreateLock(price: number): this {
		this.unlockPropCount = price;
		this.state = EnumStoreHeroSlotState.eLock;
		return this;
	}

	HeroEnter(id: number, targetId: number, targetCount: number, staff: WorkerInfo, index: number, uuid: number): void {
		this.id = id;
		this.uuid = uuid;
		this.targetId = targetId;
		this.targetCount = targetCount;
		this.mStaff = staff;
		this.index = index;
		this.BuyTime = staff.Product?.BuyTime ?? 0;
		this.state = EnumStoreHeroSlotState.eHeroLineUp;
	}

	BeginBuying(): void {
		const product = this.mStaff?.Product;
		if (!product || this.mStep !== 0) return;

		this.BuyTime = product.BuyTime;
		this.state = EnumStoreHeroSlotState.eBuying;
		this.setStep(BUY_STEP_S);
		const { mBuildStore, staffIndex, index } = this;
		BFW.EventMgr.EmitInCurFrame(EnumGlobalEvent.eBuildStoreHeroBuyingShowCD, mBuildStore.id, staffIndex, index);
	}

	/** Continues the countdown. Runs each frame; `dt` is the time since the previous frame, in seconds. */
	OnUpdate(dt: number): void {
		if (this.mStep === 0) return;

		this.mPassed += dt;
		if (this.mPassed < this.mStep) return;

		this.mPassed = Math.min(this.mPassed - this.mStep, this.mStep);
		if (this.mStep === BUY_STEP_S) this.stepBuying();
		else this.stepFlying();
	}

	/** Sets the flight time of goods that became ready while the customer waited for them. */
	SetFlyCountDown(): void {
		this.flyCargoTime = this.mBuildStore.GetFlyTime();
	}

	async Buying(isShowFly = true): Promise<void> {
		if (this.flyCargoTime > 0) {
			this.setStep(FLY_STEP_S);
			return;
		}
		this.setStep(0);
		this.mIsPreOrder = false;
		await Get(M_BuildStore).HeroBuyCargo(this.mBuildStore.id, this.staffIndex, this.index, isShowFly);
	}

	BuyFail(): void {
		this.state = EnumStoreHeroSlotState.eBuyFail;
	}

	/** Counts one unit as bought. */
	GetTarget(): void {
		this.targetCount--;
		if (this.CheckCompleteTarget()) this.state = EnumStoreHeroSlotState.eBuySucc;
	}

	CheckCompleteTarget(): boolean {
		return this.targetCount <= 0;
	}

	private setStep(step: number): void {
		this.mStep = step;
		this.mPassed = 0;
	}

	private stepBuying(): void {
		if (this.BuyTime <= 0) {
			this.Buying(!this.mIsPreOrder);
			return;
		}
		this.BuyTime = subtractStep(this.BuyTime, BUY_STEP_S);
		const secondsEarly = this.BuyTime - this.mBuildStore.GetFlyTime();
		if (this.mIsPreOrder || secondsEarly <= 0 || secondsEarly > MAX_EARLY_S) return;

		this.mIsPreOrder = Get(M_BuildStore).HeroPreOrder(this.mBuildStore.id, this.staffIndex, this.index);
	}

	private stepFlying(): void {
		this.flyCargoTime = subtractStep(this.flyCargoTime, FLY_STEP_S);
		if (this.flyCargoTime <= 0) this.Buying(false);
	}
}

/**
 * Returns the remaining time after one more step, in seconds. Rounds the result to milliseconds, because an inexact
 * result just above 0 would cause an extra step.
 */
function subtractStep(seconds: number, step: number): number {
	return Math.round((seconds - step) * 1000) / 1000;
}
