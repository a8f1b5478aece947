import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { EnumStoreHeroSlotState } from "@/Logics/Defines/EnumStoreHeroSlotState";
import type { WorkerInfo } from "@/Logics/Games/Worker/WorkerInfo";
import { M_BuildStore } from "@/Logics/MVCS/Model/M_BuildStore";
import type { BuildStore } from "./BuildStore";

/** Seconds between two looks at a customer who buys, and at goods that fly to him. */
const BUY_STEP = 0.2;
const FLY_STEP = 0.1;
/** So many seconds before the goods have to fly, they are looked for. */
const PRE_ORDER_SPAN = 0.3;

/** A customer's seat. He waits for his turn, takes his time, then buys one unit; and so on until he has all he wants. */
export class StoreHeroSlot {
	state = EnumStoreHeroSlotState.eWaitHero;
	mStaff: WorkerInfo | null = null;
	targetId = 0;
	/** Units that the customer still wants. */
	targetCount = 0;
	/** Seconds until he buys the next one. */
	BuyTime = 0;
	/** Seconds that the goods still fly, when they came at the last moment. */
	flyCargoTime = 0;
	/** The goods place that was ready at the last moment. */
	cargoIndex: number | null = null;

	readonly unlockProp = EnumItemType.eGold;
	unlockPropCount = 0;
	/** The finger of the guide points here. */
	isShowGuide = false;

	/** The goods for this unit are flying already. */
	private mIsPreOrder = false;
	/** The step of the countdown that runs; 0: none does. Steps are counted, so a slow frame only delays them. */
	private mStep = 0;
	private mPassed = 0;

	constructor(
		readonly mBuildStore: BuildStore,
		readonly staffIndex: number,
		public index: number,
		/** The hero's uid in the town, and his `THero`; 0: the seat is free. */
		public uuid = 0,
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
		this.count(BUY_STEP);
		const { mBuildStore, staffIndex, index } = this;
		BFW.EventMgr.EmitInCurFrame(EnumGlobalEvent.eBuildStoreHeroBuyingShowCD, mBuildStore.id, staffIndex, index);
	}

	/** Each frame, in seconds. */
	OnUpdate(dt: number): void {
		if (this.mStep === 0) return;

		this.mPassed += dt;
		if (this.mPassed < this.mStep) return;

		this.mPassed = Math.min(this.mPassed - this.mStep, this.mStep);
		if (this.mStep === BUY_STEP) this.stepBuying();
		else this.stepFlying();
	}

	/** Goods have become ready for a customer who found none: he waits until they have flown to him. */
	SetFlyCountDown(): void {
		this.flyCargoTime = this.mBuildStore.GetFlyTime();
	}

	async Buying(isShowFly = true): Promise<void> {
		if (this.flyCargoTime > 0) {
			this.count(FLY_STEP);
			return;
		}
		this.count(0);
		this.mIsPreOrder = false;
		await Get(M_BuildStore).HeroBuyCargo(this.mBuildStore.id, this.staffIndex, this.index, isShowFly);
	}

	BuyFail(): void {
		this.state = EnumStoreHeroSlotState.eBuyFail;
	}

	/** The customer has got one unit. */
	GetTarget(): void {
		this.targetCount--;
		if (this.CheckCompleteTarget()) this.state = EnumStoreHeroSlotState.eBuySucc;
	}

	CheckCompleteTarget(): boolean {
		return this.targetCount <= 0;
	}

	private count(step: number): void {
		this.mStep = step;
		this.mPassed = 0;
	}

	private stepBuying(): void {
		if (this.BuyTime <= 0) {
			this.Buying(!this.mIsPreOrder);
			return;
		}
		this.BuyTime = less(this.BuyTime, BUY_STEP);
		const early = this.BuyTime - this.mBuildStore.GetFlyTime();
		if (this.mIsPreOrder || early <= 0 || early > PRE_ORDER_SPAN) return;

		this.mIsPreOrder = Get(M_BuildStore).HeroPreOrder(this.mBuildStore.id, this.staffIndex, this.index);
	}

	private stepFlying(): void {
		this.flyCargoTime = less(this.flyCargoTime, FLY_STEP);
		if (this.flyCargoTime <= 0) this.Buying(false);
	}
}

/** To the millisecond: else what is left of many steps would be a hair above 0, and one step too many. */
function less(seconds: number, step: number): number {
	return Math.round((seconds - step) * 1000) / 1000;
}
