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

/** Where a card, by its `TActivityMonthCard`, is kept. */
const FIELDS = {
	1: { day: "weekCardDay", time: "weekCardTime", ads: "week_ad_count" },
	2: { day: "monthCardDay", time: "monthCardTime", ads: "month_ad_count" },
} as const;
type CardType = keyof typeof FIELDS;
const MONTH: CardType = 2;

/**
 * The week card and the month card, which watched ads unlock, and the growth fund. A card pays once a day, so many times.
 * It ends at the first midnight after its last reward was taken.
 */
export class Server_RechageCard extends ABS_ServerLogic {
	override OnSyncOver(): void {
		const tomorrow = Util_Time.GetNextDayTimeStamp(NetData.TimeStamp);
		for (const { time } of Object.values(FIELDS)) {
			this.cards[time] = Math.min(this.cards[time], tomorrow); // the device's clock may have been ahead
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

	/** The first daily reward can be taken at once. */
	@OnUrl(EnumHttpUrl.eBuyMonthCard)
	BuyMonthCard(type: CardType): ABS_Res {
		const card = TActivityMonthCard.getConfig(type);
		if (!card || !FIELDS[type]) return { IsSuccess: false };

		const { day, time, ads } = FIELDS[type];
		if (this.cards[day] || this.cards[time] || this.cards[ads] < card.price) return { IsSuccess: false };

		this.cards[day] = card.reward_time;
		this.cards[time] = new Date(NetData.TimeStamp).setHours(0, 0, 0, 0);
		if (type === MONTH) {
			this.Storage.global.lastPowerTime = NetData.TimeStamp; // there is room for more power now
			Server_Post.MonthCardCarriage(true);
		}
		return { IsSuccess: true, RewardList: giveReward(card.reward_item) };
	}

	/** The reward of today. */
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

	/** Everybody may take the rewards; this only notes the purchase. */
	@OnUrl(EnumHttpUrl.eBuylevelCard)
	BuyLevelCard(): ABS_Res {
		if (this.cards.hasLevelCard) return { IsSuccess: false };

		this.cards.hasLevelCard = true;
		return { IsSuccess: true };
	}

	/** What the growth fund pays at one level, for an ad card. */
	@OnUrl(EnumHttpUrl.eGetLevelCard)
	GetLevelReward(id: number): ABS_Res {
		const step = TActivityGrowthFund.getConfig(id);
		if (!step || this.Storage.global.playerLevel < step.level || this.cards.levelIndex[id]) return { IsSuccess: false };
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
