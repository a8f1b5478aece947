import { EnumBroadcastUrl, EnumConfig, EnumHttpUrl, TPlayerLevelConfig } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { Item } from "@/Logics/Commons/Item";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { OnUrl } from "@/Logics/Defines/OnUrl";
import { Util_Random } from "@/Utils/Util_Random";
import { NetData } from "../NetData";
import type { StorageData_Global } from "../NetDataStructure";
import type { Req_OfflineReward } from "../NetReqResDataCaveStucture";
import type { ABS_Res, AdRewardOffer, Req_Sponsor } from "../NetReqResDataStucture";
import { ABS_ServerLogic } from "./ABS_ServerLogic";
import { applyRuleOf } from "./applyRuleOf";
import { EnumServerMsg } from "./EnumServerMsg";

type Amount = Pick<Item, "id" | "count">;
/** An item's id and the count, an item, or a list of items. */
type Amounts = [id: number, count: number] | [items: Amount | readonly Amount[]];

/** The player's purse, power and level. Every item that the server gives or takes goes through `AddItem` and `ReduceItem`. */
export class Server_Global extends ABS_ServerLogic {
	static AddItem(...items: Amounts): true {
		Server_Global.SaveItem(listOf(items), 1);
		return true;
	}

	/** Never takes more than there is; whoever calls has checked that. */
	static ReduceItem(...items: Amounts): true {
		Server_Global.SaveItem(listOf(items), -1);
		return true;
	}

	static CheckItem(id: number, count: number): boolean {
		return (global().itemDict[id] ?? 0) >= count;
	}

	static SaveItem(items: readonly Amount[], sign: 1 | -1): void {
		for (const { id, count } of items) {
			if (Number.isFinite(count)) changeCount(id, count * sign);
			else engine.platform.console.error(`道具<${id}>的数量不是数字:${count}`);
			applyRuleOf(id);
		}
	}

	static GetPower(): number {
		return global().itemDict[EnumItemType.ePower] ?? 0;
	}

	static GetMaxPower(): number {
		const limit = CommonHelper.GetTableConfig(EnumConfig.energy_init_limit);
		const hasMonthCard = NetData.StorageData.rechargCard.monthCardTime !== 0;
		return hasMonthCard ? limit + CommonHelper.GetTableConfig(EnumConfig.energy_max_limit_for_month_card) : limit;
	}

	static CheckPower(): void {
		if (Server_Global.GetPower() >= Server_Global.GetMaxPower()) global().lastPowerTime = 0;
	}

	/**
	 * Spends power on a search and tells how many heroes may come. With the number of heroes in the town it calls as many
	 * as there is room for, without it those whom the player has chosen.
	 */
	static UsePower(heroCount?: number): number {
		const power = Server_Global.GetPower();
		const room = (TPlayerLevelConfig.getConfig(global().playerLevel)?.hero_num_limit ?? 0) - (heroCount ?? 0);
		if (power <= 0 || room <= 0) return 0;

		const heroesPerPoint = CommonHelper.GetTableConfig(EnumConfig.energy_to_hero_num);
		const points = heroCount === undefined ? 1 : Math.min(Math.ceil(room / heroesPerPoint), power);
		const max = Server_Global.GetMaxPower();
		if (power >= max && power - points < max) global().lastPowerTime = NetData.TimeStamp;
		Server_Global.ReduceItem(EnumItemType.ePower, points);
		return heroCount === undefined ? CommonHelper.SelectHeroLimitCount : points * heroesPerPoint;
	}

	/** The power that grew while the game was closed. */
	override OnSyncOver(): void {
		this.PlayerAddPower();
	}

	/** The player leaves for the background. */
	@OnUrl(EnumHttpUrl.eLoginTime)
	UpdateLoginTime(): ABS_Res {
		this.Storage.global.lastLoginTime = NetData.TimeStamp;
		return { IsSuccess: true, Data: this.Storage };
	}

	/** Gives the power that has grown since the last point. */
	@OnUrl(EnumHttpUrl.eAddPower)
	PlayerAddPower(): ABS_Res {
		const { global } = this.Storage;
		const room = Server_Global.GetMaxPower() - Server_Global.GetPower();
		if (room <= 0) {
			global.lastPowerTime = 0;
			return { IsSuccess: true };
		}
		// A clock that was set back must not stop the power until it has caught up.
		global.lastPowerTime = Math.min(global.lastPowerTime, NetData.TimeStamp);
		const start = global.lastPowerTime;
		const period = CommonHelper.GetTableConfig(EnumConfig.energy_cd) * 1000;
		const points = Math.min(Math.floor((NetData.TimeStamp - start) / period), room);
		if (points <= 0) return { IsSuccess: true };

		Server_Global.AddItem(EnumItemType.ePower, points);
		global.lastPowerTime = points < room ? start + points * period : 0;
		return { IsSuccess: true, Data: this.Storage };
	}

	/** May lift the power above its maximum. */
	@OnUrl(EnumHttpUrl.ePowerAd)
	PowerAd(): ABS_Res {
		this.Storage.global.powerAdCount++;
		Server_Global.ReduceItem(EnumItemType.eAdCard, 1);
		Server_Global.AddItem(EnumItemType.ePower, CommonHelper.GetTableConfig(EnumConfig.ad_energy_num));
		return { IsSuccess: true };
	}

	/** The model has checked that every task of the level is done. */
	@OnUrl(EnumHttpUrl.ePlayerlevel)
	PlayerLevelUp(): ABS_Res {
		const { global } = this.Storage;
		const left = TPlayerLevelConfig.getConfig(global.playerLevel);
		if (!left || !TPlayerLevelConfig.getConfig(global.playerLevel + 1)) return { IsSuccess: false };

		global.playerLevel++;
		const rewards = CommonHelper.ChangeToItemList(left.reward_item);
		Server_Global.AddItem(rewards);
		this.BroadcastToServer(EnumServerMsg.ePlayerUpgrade, global.playerLevel);
		this.BroadcastToClient(EnumBroadcastUrl.ePlayerUpgrade);
		return { IsSuccess: true, RewardList: rewards };
	}

	@OnUrl(EnumHttpUrl.eGetOfflineReward)
	GetOfflineReward({ rewardData, isDouble }: Req_OfflineReward): ABS_Res {
		for (const [id, count] of Object.entries(rewardData)) {
			Server_Global.AddItem(Number(id), isDouble ? count * 2 : count);
		}
		if (isDouble) Server_Global.ReduceItem(EnumItemType.eAdCard, 1);
		this.Storage.global.offfilneTimeNum = 0;
		this.Storage.global.lastLoginTime = NetData.TimeStamp; // or a crash before the next pause would have it paid again
		return { IsSuccess: true, Data: this.Storage };
	}

	/** The settings model has written its section itself; every answered request has such changes saved. */
	@OnUrl(EnumHttpUrl.eSetting)
	Setting(): ABS_Res {
		return { IsSuccess: true };
	}

	@OnUrl(EnumHttpUrl.eUpdateOfflineTime)
	UpdateOfflineTime(seconds: number): ABS_Res {
		this.Storage.global.offfilneTimeNum = seconds;
		return { IsSuccess: true, Data: this.Storage };
	}

	@OnUrl(EnumHttpUrl.eAdGold)
	AdGold(gold: number): ABS_Res {
		Server_Global.ReduceItem(EnumItemType.eAdCard, 1);
		Server_Global.AddItem(EnumItemType.eGold, gold);
		return { IsSuccess: true };
	}

	@OnUrl(EnumHttpUrl.eAdCoin)
	AdCoin({ itemId, count, percent, rate }: AdRewardOffer): ABS_Res {
		Server_Global.ReduceItem(EnumItemType.eAdCard, 1);
		const reward = new Item(itemId, Util_Random.RangeBool(percent, 100) ? count * rate : count);
		Server_Global.AddItem(reward);
		return { IsSuccess: true, RewardList: [reward] };
	}

	@OnUrl(EnumHttpUrl.eSponsorReward)
	SponsorReward({ type, gold }: Req_Sponsor): ABS_Res {
		if (type === 2) Server_Global.ReduceItem(EnumItemType.eAdCard, 1);
		Server_Global.AddItem(EnumItemType.eGold, gold);
		return { IsSuccess: true };
	}
}

function global(): StorageData_Global {
	return NetData.StorageData.global;
}

function listOf(items: Amounts): readonly Amount[] {
	if (items.length === 2) return [{ id: items[0], count: items[1] }];
	return Array.isArray(items[0]) ? items[0] : [items[0] as Amount];
}

/** An item that was never held can only be given. */
function changeCount(id: number, change: number): void {
	const { itemDict } = global();
	if (itemDict[id] === undefined && change < 0) return;

	const count = (itemDict[id] ?? 0) + change;
	if (count < 0) engine.platform.console.error("道具数量为负数!!!!!!");
	itemDict[id] = Math.max(count, 0);
}
