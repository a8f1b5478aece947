/*
 * Switches the red point in two ways. `OnUpdate` notices when the waiting time of the free chest
 * ends, while `CheckRed` works out the whole state again, also after a change of the player's
 * level. Both use `openTime` 0 as the mark for a free chest that is ready.
 */
import { BFW } from "@/Core/BaseFrameWork/BFW";
import { C, Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumSystem } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import { EnumRedPointKey } from "@/Logics/Defines/EnumRedPointKey";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import { RedPointManager } from "@/Logics/Managers/RedPointManager/RedPointManager";
import { M_Shop } from "../Model/M_Shop";

/** Control of the shop's red point, which tells the player that a chest can be opened. */
export class C_Shop extends C {
	private mM_Shop!: M_Shop;
	/** Time since the last check of the free chest, in seconds. */
	private mDt = 0;

	override OnObtainMVCS(): void {
		this.mM_Shop = Get(M_Shop);
	}

	override OnInitData(): Promise<void> {
		BFW.EventMgr.On(EnumGlobalEvent.ePlayerLevelChange, this.CheckRed, this);
		return Promise.resolve();
	}

	override OnUpdate(dt: number): void {
		this.mDt += dt;
		if (this.mDt <= 1) return;

		this.mDt = 0;
		const { freeChest } = this.mM_Shop;
		// 0 means that the end of the waiting time was already handled, so the event below is sent
		// once for each wait.
		if (freeChest.openTime === 0 || NetData.TimeStamp <= freeChest.openTime) return;

		freeChest.openTime = 0;
		// `SystemISLock` returns true when the shop is available. If it is not, the point stays
		// hidden, but `openTime` remains 0, so `CheckRed` can show it later.
		showRed(CommonHelper.SystemISLock(EnumSystem.eShop));
		BFW.EventMgr.Emit(EnumGlobalEvent.eShopChestChange);
	}

	CheckRed(): void {
		const { freeChest, adChests } = this.mM_Shop;
		const isFree = freeChest.openTime === 0 || NetData.TimeStamp > freeChest.openTime;
		if (!CommonHelper.SystemISLock(EnumSystem.eShop)) showRed(false);
		else if (isFree) {
			freeChest.openTime = 0;
			showRed(true);
		} else showRed(adChests.some(({ openTime }) => openTime < 0));
	}
}

function showRed(isShown: boolean): void {
	RedPointManager.UpdateRedPointValue(EnumRedPointKey.eShop_red, isShown);
}
