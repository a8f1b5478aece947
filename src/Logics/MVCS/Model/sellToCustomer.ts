import { BFW } from "@/Core/BaseFrameWork/BFW";
import { engine } from "@/Engine/Running";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import type { StoreHeroSlot } from "@/Logics/Games/Build/StoreHeroSlot";
import { Managers } from "@/Logics/Managers/Managers";
import type { M_BuildStore } from "./M_BuildStore";

/** Delay before a customer pays, in seconds. */
const PAY_DELAY_S = 2;
/** Delay before a customer pays, in seconds. Used if the goods are flying already. */
const SHORT_PAY_DELAY_S = 1;

/**
 * Sells one unit to a customer. The customer leaves after the last wanted unit, or if there are no goods. `isShowSell`
 * must be false if the goods are flying already.
 */
export async function sellToCustomer(model: M_BuildStore, customer: StoreHeroSlot, isShowSell: boolean): Promise<void> {
	const { mBuildStore: store, staffIndex } = customer;
	const shownIndex = store.FindSaleCargoIndex(staffIndex);
	if (shownIndex === null) return sendAwayWithoutGoods(model, customer);

	// Otherwise the next batch that becomes ready would also fly to the customer.
	store.isHurryUp[staffIndex] = false;
	if (isShowSell) model.ShowSellCargo(store.id, staffIndex, shownIndex);
	await engine.waits.wait(isShowSell ? PAY_DELAY_S : SHORT_PAY_DELAY_S);

	// During the wait, the player may have changed the worker or removed the goods.
	if (!store.heros[staffIndex].includes(customer)) return;
	const cargoIndex = store.FindSaleCargoIndex(staffIndex);
	if (cargoIndex === null) return sendAwayWithoutGoods(model, customer);

	const cargo = store.cargos[staffIndex][cargoIndex];
	const selling = model.SellCargo(store.id, staffIndex, cargoIndex, customer.index);
	// Remove an empty batch before the sale is saved. Otherwise a crash could leave the empty batch in the save data.
	if (cargo.IsSellEnd()) {
		BFW.EventMgr.EmitInCurFrame(EnumGlobalEvent.eBuildStoreSellCargoEnd, store.id, staffIndex, cargo.index);
		model.DelCargo(store.id, staffIndex, cargo.index);
	}
	await selling;
	Managers.TaskMgr.HeroBuyCargo(customer.id, cargo.price);
	if (customer.CheckCompleteTarget()) await sendAway(model, customer);
	else customer.BeginBuying();
}

/** Sends a customer away because there is nothing to buy. */
async function sendAwayWithoutGoods(model: M_BuildStore, customer: StoreHeroSlot): Promise<void> {
	engine.platform.console.log("英雄购买失败，当前没有对应的商品出售");
	customer.mBuildStore.isHurryUp[customer.staffIndex] = false;
	customer.BuyFail();
	await sendAway(model, customer);
}

async function sendAway(model: M_BuildStore, { mBuildStore: store, staffIndex, index }: StoreHeroSlot): Promise<void> {
	await model.HeroOut(store.id, staffIndex, index);
	store.FindAndBeginBuying(staffIndex, true);
}
