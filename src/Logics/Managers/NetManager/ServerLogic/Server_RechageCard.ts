import { EnumHttpUrl, TActivityGrowthFund, TActivityMonthCard } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { OnUrl } from "@/Logics/Defines/OnUrl";
import { Util_Time } from "@/Utils/Util_Time";
import { NetData } from "../NetData";
import type { StorageData_RechargeCard } from "../NetDataStructure";
import type { ABS_Res } from "../NetReqResDataStucture";
import { ABS_ServerLogic } from "./ABS_ServerLogic";
import { EnumServerMsg } from "./EnumServerMsg";
import { giveReward } from "./giveReward";
import { Server_Global } from "./Server_Global";
import { Server_Post } from "./Server_Post";

/** Fields of the save data for each card, by the card's id in `TActivityMonthCard`. */
const FIELDS = {
	1: { day: "weekCardDay", time: "weekCardTime", ads: "week_ad_count" },
	2: { day: "monthCardDay", time: "monthCardTime", ads: "month_ad_count" },
} as const;
type CardType = keyof typeof FIELDS;
const MONTH: CardType = 2;

/**
 * Server logic for the week card, the month card and the growth fund. The week card and the month card give one reward
 * a day. They end at the midnight after the last reward.
 */
export class Server_RechageCard extends ABS_ServerLogic {
	override OnSyncOver(): void {
		const tomorrow = Util_Time.GetNextDayTimeStamp(NetData.TimeStamp);
		for (const { time } of Object.values(FIELDS)) {
			// If the device clock was set ahead before, the saved time can be too late. The player would wait too long for
			// the next reward.
			this.cards[time] = Math.min(this.cards[time], tomorrow);
		}
		this.ClockZero();
		this.ListerFromServer(EnumServerMsg.eClockZero, this.ClockZero);
	}

	ClockZero(): void {
		for (const type of [1, 2] as const) {
			const { day, time, ads } = FIELDS[type];
			const isOver = this.cards[time] !== 0 && this.cards[time] <= NetData.TimeStamp && this.cards[day] <= 0;
			if (!isOver) continue;

			this.cards[time] = 0;
			this.cards[ads] = 0;
			if (type === MONTH) Server_Post.MonthCardCarriage(false);
		}
	}

	/** Activates a card if the player has watched enough ads. The first daily reward can be taken immediately. */
	@OnUrl(EnumHttpUrl.eBuyMonthCard)
	BuyMonthCard(type: CardType): ABS_Res {
		const card = TActivityMonthCard.getConfig(type);
		if (!card || !FIELDS[type]) return { IsSuccess: false };

		const { day, time, ads } = FIELDS[type];
		if (this.cards[day] || this.cards[time] || this.cards[ads] < card.price) return { IsSuccess: false };

		this.cards[day] = card.reward_time;
		this.cards[time] = new Date(NetData.TimeStamp).setHours(0, 0, 0, 0);
		if (type === MONTH) {
			// The month card raises the maximum of power. Without this new start time, the player could get the additional
			// power at once.
			this.Storage.global.lastPowerTime = NetData.TimeStamp;
			Server_Post.MonthCardCarriage(true);
		}
		return { IsSuccess: true, RewardList: giveReward(card.reward_item) };
	}

	/** Gives today's reward of the week card or the month card. */
	@OnUrl(EnumHttpUrl.eGetMonthCard)
	GetMonthReward(type: CardType): ABS_Res {
		const card = TActivityMonthCard.getConfig(type);
		if (!card || !FIELDS[type]) return { IsSuccess: false };

		const { day, time } = FIELDS[type];
		if (this.cards[day] <= 0 || NetData.TimeStamp < this.cards[time]) return { IsSuccess: false };

		this.cards[day]--;
		this.cards[time] = Util_Time.GetNextDayTimeStamp(NetData.TimeStamp);
		return { IsSuccess: true, RewardList: giveReward(card.daily_reward) };
	}

	/** Saves that the player has bought the growth fund. The fund's rewards do not depend on this purchase. */
	@OnUrl(EnumHttpUrl.eBuylevelCard)
	BuyLevelCard(): ABS_Res {
		if (this.cards.hasLevelCard) return { IsSuccess: false };

		this.cards.hasLevelCard = true;
		return { IsSuccess: true };
	}

	/** Gives the growth fund's reward for one player level. The price is one ad card. */
	@OnUrl(EnumHttpUrl.eGetLevelCard)
	GetLevelReward(id: number): ABS_Res {
		const step = TActivityGrowthFund.getConfig(id);
		if (!step || !CommonHelper.IsPlayerReachLevel(step.level) || this.cards.levelIndex[id]) return { IsSuccess: false };
		if (!Server_Global.CheckItem(EnumItemType.eAdCard, 1)) return { IsSuccess: false };

		this.cards.levelIndex[id] = 1;
		Server_Global.ReduceItem(EnumItemType.eAdCard, 1);
		const items = CommonHelper.ChangeToItemList(step.reward);
		Server_Global.AddItem(items);
		return { IsSuccess: true, RewardList: items };
	}

	private get cards(): StorageData_RechargeCard {
		return this.Storage.rechargCard;
	}
}
