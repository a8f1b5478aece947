import { BFW } from "@/Core/BaseFrameWork/BFW";
import { engine } from "@/Engine/Running";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import type { StoreHeroSlot } from "@/Logics/Games/Build/StoreHeroSlot";
import { Managers } from "@/Logics/Managers/Managers";
import type { M_BuildStore } from "./M_BuildStore";

/** Seconds that the goods fly to a customer; when they are shown early, part of it is over when he pays. */
const SALE_S = 2;
const SHOWN_SALE_S = 1;

/** One unit. Sends him away when there is none, or when he has all that he wants. */
export async function sellToCustomer(model: M_BuildStore, customer: StoreHeroSlot, isShowSell: boolean): Promise<void> {
	const { mBuildStore: store, staffIndex } = customer;
	const shownIndex = store.FindSaleCargoIndex(staffIndex);
	if (shownIndex === null) return turnAway(model, customer);

	store.isHurryUp[staffIndex] = false; // a batch that has become ready in this very frame needn't fly to him too
	if (isShowSell) model.ShowSellCargo(store.id, staffIndex, shownIndex);
	await engine.waits.wait(isShowSell ? SALE_S : SHOWN_SALE_S);

	// Meanwhile the player may have changed the staff or removed the goods.
	if (!store.heros[staffIndex].includes(customer)) return;
	const cargoIndex = store.FindSaleCargoIndex(staffIndex);
	if (cargoIndex === null) return turnAway(model, customer);

	const cargo = store.cargos[staffIndex][cargoIndex];
	const selling = model.SellCargo(store.id, staffIndex, cargoIndex, customer.index);
	// Before anything is saved: after a crash in between, a batch that orders itself would not come again.
	if (cargo.IsSellEnd()) {
		BFW.EventMgr.EmitInCurFrame(EnumGlobalEvent.eBuildStoreSellCargoEnd, store.id, staffIndex, cargo.index);
		model.DelCargo(store.id, staffIndex, cargo.index);
	}
	await selling;
	Managers.TaskMgr.HeroBuyCargo(customer.id, cargo.price);
	if (customer.CheckCompleteTarget()) await sendOff(model, customer);
	else customer.BeginBuying();
}

/** There is nothing to buy. */
async function turnAway(model: M_BuildStore, customer: StoreHeroSlot): Promise<void> {
	engine.platform.console.log("英雄购买失败，当前没有对应的商品出售");
	customer.mBuildStore.isHurryUp[customer.staffIndex] = false;
	customer.BuyFail();
	await sendOff(model, customer);
}

async function sendOff(model: M_BuildStore, { mBuildStore: store, staffIndex, index }: StoreHeroSlot): Promise<void> {
	await model.HeroOut(store.id, staffIndex, index);
	store.FindAndBeginBuying(staffIndex, true);
}
