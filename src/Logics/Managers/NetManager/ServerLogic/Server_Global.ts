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
import { applyItemRule } from "./applyItemRule";
import { EnumServerMsg } from "./EnumServerMsg";

type Amount = Pick<Item, "id" | "count">;
/** Arguments of `AddItem` and `ReduceItem`: an item's id and a count, one item, or a list of items. */
type Amounts = [id: number, count: number] | [items: Amount | readonly Amount[]];

/** Server logic for the player's items, power and level. Other server logics use `AddItem` and `ReduceItem`. */
export class Server_Global extends ABS_ServerLogic {
	static AddItem(...items: Amounts): true {
		Server_Global.SaveItem(listOf(items), 1);
		return true;
	}

	/** Takes items from the player. The caller must check that the player has enough. */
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
			applyItemRule(id);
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
	 * Spends power to call heroes, and returns how many heroes this power can call. `heroCount` is the number of heroes
	 * in the town. If it is given, spends the power that fills the town, or all power if there is less. Otherwise, spends
	 * one point for the heroes that the player has selected.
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

	/** Gives the player the power that has grown while the game was closed. */
	override OnSyncOver(): void {
		this.PlayerAddPower();
	}

	/** Stores the time at which the game goes to the background. */
	@OnUrl(EnumHttpUrl.eLoginTime)
	UpdateLoginTime(): ABS_Res {
		this.Storage.global.lastLoginTime = NetData.TimeStamp;
		return { IsSuccess: true, Data: this.Storage };
	}

	/** Gives the player the power that has grown since the last point was given. */
	@OnUrl(EnumHttpUrl.eAddPower)
	PlayerAddPower(): ABS_Res {
		const { global } = this.Storage;
		const room = Server_Global.GetMaxPower() - Server_Global.GetPower();
		if (room <= 0) {
			global.lastPowerTime = 0;
			return { IsSuccess: true };
		}
		// If the device clock was set back, a start time in the future would stop the power from growing.
		global.lastPowerTime = Math.min(global.lastPowerTime, NetData.TimeStamp);
		const start = global.lastPowerTime;
		const period = CommonHelper.GetTableConfig(EnumConfig.energy_cd) * 1000;
		const points = Math.min(Math.floor((NetData.TimeStamp - start) / period), room);
		if (points <= 0) return { IsSuccess: true };

		Server_Global.AddItem(EnumItemType.ePower, points);
		global.lastPowerTime = points < room ? start + points * period : 0;
		return { IsSuccess: true, Data: this.Storage };
	}

	/** Gives the player power for an ad card. The power can then be higher than its normal maximum. */
	@OnUrl(EnumHttpUrl.ePowerAd)
	PowerAd(): ABS_Res {
		this.Storage.global.powerAdCount++;
		Server_Global.ReduceItem(EnumItemType.eAdCard, 1);
		Server_Global.AddItem(EnumItemType.ePower, CommonHelper.GetTableConfig(EnumConfig.ad_energy_num));
		return { IsSuccess: true };
	}

	/** Raises the player by one level and gives the reward. Does not check whether the tasks of the level are done. */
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
		// Otherwise the player would get the same earnings again after a crash.
		this.Storage.global.lastLoginTime = NetData.TimeStamp;
		return { IsSuccess: true, Data: this.Storage };
	}

	/** Changes nothing. After this request, `NetManager` saves the settings that the model has changed. */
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

/** Changes the number of an item. Does nothing if items are taken that the player has never had. */
function changeCount(id: number, change: number): void {
	const { itemDict } = global();
	if (itemDict[id] === undefined && change < 0) return;

	const count = (itemDict[id] ?? 0) + change;
	if (count < 0) engine.platform.console.error("道具数量为负数!!!!!!");
	itemDict[id] = Math.max(count, 0);
}
