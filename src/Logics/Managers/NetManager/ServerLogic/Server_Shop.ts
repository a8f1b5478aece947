/*
 * Answers the shop's requests and keeps the chests on offer in `Storage.shopInfo`. The free chest
 * and the ad chests are seats with a chest id and an `openTime`; opening one draws a new id and
 * starts a new waiting time. Diamond chests are a plain list of ids without waiting times. An ad
 * chest takes two requests: `LookAd` marks the seat as `WATCHED`, and only then does `OpenChest`
 * accept it.
 */
import { EnumConfig, EnumHttpUrl, TShopAd, TShopDiamond, TShopFree, TShopRecharge } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { EnumShopChestType } from "@/Logics/Defines/EnumShopChestType";
import { OnUrl } from "@/Logics/Defines/OnUrl";
import { Util_Random } from "@/Utils/Util_Random";
import { correctedEnd } from "../correctedEnd";
import { NetData } from "../NetData";
import type { StorageData_ShopChestInfo } from "../NetDataStructure";
import type { ABS_Res, Req_OpenShopChest, Res_OpenShopChest } from "../NetReqResDataStucture";
import { ABS_ServerLogic } from "./ABS_ServerLogic";
import { giveReward } from "./giveReward";
import { Server_Global } from "./Server_Global";

/** Value of `openTime` for an ad chest that can be opened. */
const WATCHED = -1;

/** Server logic for the shop. A new chest takes the place of each opened chest. */
export class Server_Shop extends ABS_ServerLogic {
	override OnSyncOver(): void {
		this.replaceUnknown();
		const { freeChest, adChest } = this.Storage.shopInfo;
		// `replace` sets the end to the current time plus this waiting time, so a correct saved
		// end is never later than that, counted from now.
		freeChest.openTime = correctedEnd(freeChest.openTime, coolDown(EnumConfig.free_box_cd));
		for (const seat of adChest) seat.openTime = correctedEnd(seat.openTime, coolDown(EnumConfig.ad_box_cd));
	}

	/**
	 * Pays an offer's diamonds plus an extra amount, which differs for the first purchase of this
	 * offer. An unknown id changes nothing.
	 */
	@OnUrl(EnumHttpUrl.eRecharge)
	Recharge(id: number): ABS_Res {
		const offer = TShopRecharge.getConfig(id);
		if (!offer) return { IsSuccess: false };

		const { rechargeIds } = this.Storage.shopInfo;
		// This must be read before the id is stored, or no purchase would count as the first. Each
		// id is stored once.
		const isFirst = !rechargeIds.includes(id);
		if (isFirst) rechargeIds.push(id);
		const more = isFirst ? offer.first_other_reward : offer.other_reward;
		return { IsSuccess: true, RewardList: giveReward([EnumItemType.eDiamond, offer.reward_num + more]) };
	}

	@OnUrl(EnumHttpUrl.eGetShopChest)
	OpenChest({ id, type, index }: Req_OpenShopChest): Res_OpenShopChest {
		switch (type) {
			case EnumShopChestType.eFree:
				return this.openFree(id);
			case EnumShopChestType.eDiamond:
				return this.openDiamond(id);
			case EnumShopChestType.eAd:
				return this.openAd(id, index);
			default:
				return { IsSuccess: false };
		}
	}

	/** Makes an ad chest ready to open, for one ad card. */
	@OnUrl(EnumHttpUrl.eShopAd)
	LookAd(index: number): ABS_Res {
		const seat = this.Storage.shopInfo.adChest[index];
		// A seat that is still waiting is refused before the ad card is taken.
		if (!seat || seat.openTime > NetData.TimeStamp) return { IsSuccess: false };

		Server_Global.ReduceItem(EnumItemType.eAdCard, 1);
		seat.openTime = WATCHED;
		return { IsSuccess: true };
	}

	private openFree(id: number): Res_OpenShopChest {
		const { freeChest } = this.Storage.shopInfo;
		if (id !== freeChest.id || NetData.TimeStamp < freeChest.openTime) return refuse(id);

		const RewardList = giveReward(TShopFree.row(id).reward);
		this.replace(freeChest, TShopFree, EnumConfig.free_box_cd);
		// The seat is copied after `replace`, so the answer has the reward of the opened chest but
		// the id and `openTime` of the next one.
		return { IsSuccess: true, ...freeChest, RewardList };
	}

	private openDiamond(id: number): Res_OpenShopChest {
		const { diamondChest } = this.Storage.shopInfo;
		if (!diamondChest.includes(id)) return refuse(id);

		const { cost, reward } = TShopDiamond.row(id);
		// Too few diamonds is a normal case, so it is not logged through `refuse`.
		if (!Server_Global.CheckItem(EnumItemType.eDiamond, cost)) return { IsSuccess: false };

		Server_Global.ReduceItem(EnumItemType.eDiamond, cost);
		const RewardList = giveReward(reward);
		// The draw comes before the removal, so the opened chest cannot return at once: with 1 and
		// 2 on offer, buying 1 draws from the others and leaves, for example, [2, 3]. If all
		// chests are on offer, the same id goes back in.
		const next = this.drawDiamondChest() ?? id;
		diamondChest.splice(diamondChest.indexOf(id), 1);
		diamondChest.push(next);
		return { IsSuccess: true, id: next, openTime: 0, RewardList };
	}

	private openAd(id: number, index: number): Res_OpenShopChest {
		const seat = this.Storage.shopInfo.adChest[index];
		const chest = TShopAd.getConfig(id);
		// Only the negative `WATCHED` passes. After opening, `openTime` is a real time again, so
		// the next chest needs a new ad even when its waiting time is over.
		if (!chest || !seat || seat.openTime >= 0) return refuse(id);

		const RewardList = giveReward(chest.reward);
		this.replace(seat, TShopAd, EnumConfig.ad_box_cd);
		return { IsSuccess: true, ...seat, RewardList };
	}

	/**
	 * Replaces saved chests that the tables do not contain. A save from a newer version of the game can have such chests.
	 */
	private replaceUnknown(): void {
		const { freeChest, adChest, diamondChest } = this.Storage.shopInfo;
		if (!TShopFree.getConfig(freeChest.id)) freeChest.id = this.drawChest(TShopFree) ?? 1;
		for (const seat of adChest) if (!TShopAd.getConfig(seat.id)) seat.id = this.drawChest(TShopAd) ?? 1;
		for (const [index, id] of diamondChest.entries()) {
			// Each result is written back at once, so the next draw in this loop already excludes
			// it.
			if (!TShopDiamond.getConfig(id)) diamondChest[index] = this.drawDiamondChest() ?? 1;
		}
	}

	/** Replaces the opened chest with a random chest, and starts the waiting time again. */
	private replace(
		seat: StorageData_ShopChestInfo,
		table: typeof TShopFree | typeof TShopAd,
		wait: EnumConfig.free_box_cd | EnumConfig.ad_box_cd,
	): void {
		// If no chest fits the player's level, the seat keeps its id and only the time changes.
		seat.id = this.drawChest(table) ?? seat.id;
		seat.openTime = NetData.TimeStamp + coolDown(wait);
	}

	/**
	 * The level is read at each draw, so a higher level affects the next chest, not one already on
	 * offer.
	 */
	private drawChest(table: typeof TShopFree | typeof TShopAd): number | undefined {
		return Util_Random.RangeArray(table.Select(({ level }) => level <= this.Storage.global.playerLevel))?.id;
	}

	/** Returns the id of a random diamond chest that is not on offer. Returns undefined if there is no such chest. */
	private drawDiamondChest(): number | undefined {
		const { diamondChest } = this.Storage.shopInfo;
		return Util_Random.RangeArray(TShopDiamond.Select(({ id }) => !diamondChest.includes(id)))?.id;
	}
}

/**
 * The table holds seconds, while `openTime` is in milliseconds: 3600 becomes 3,600,000, one hour.
 */
function coolDown(setting: EnumConfig.free_box_cd | EnumConfig.ad_box_cd): number {
	return CommonHelper.GetTableConfig(setting) * 1000;
}

/**
 * Logs the id and refuses. Callers also end here when a chest exists but cannot be opened yet.
 */
function refuse(id: number): Res_OpenShopChest {
	engine.platform.console.error("商城不存在宝箱id", id);
	return { IsSuccess: false };
}
