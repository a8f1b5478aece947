import { EnumHttpUrl, EnumReport, TActivityTreasure, TTaskBoxChestInfo } from "@/Datas/TableConfig";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { OnUrl } from "@/Logics/Defines/OnUrl";
import { Managers } from "@/Logics/Managers/Managers";
import { NetData } from "../NetData";
import type { ABS_Res } from "../NetReqResDataStucture";
import type * as Net from "../NetReqResDataTaskBoxStucture";
import { soundEnd } from "../soundEnd";
import { ABS_ServerLogic } from "./ABS_ServerLogic";
import { giveReward } from "./giveReward";
import { Server_Global } from "./Server_Global";

/** The chests that were won with chest tasks, on their seats. Whoever asks has checked the prices. */
export class Server_TaskBox extends ABS_ServerLogic {
	override OnSyncOver(): void {
		const { timeStamps, unlockTime } = this.seats;
		this.seats.timeStamps = timeStamps.map((end, seat) => end && soundEnd(end, (unlockTime[seat] ?? 0) * 1000));
	}

	@OnUrl(EnumHttpUrl.eTaskBoxAddChest)
	AddChest({ index, boxId, unlockTime }: Net.Req_TaskBox_AddChest): ABS_Res {
		this.seats.unlockTime[index] = unlockTime;
		this.seats.boxId[index] = boxId;
		this.seats.timeStamps[index] = null;
		return { IsSuccess: true };
	}

	@OnUrl(EnumHttpUrl.eTaskBoxDiscardChest)
	DiscardChest({ index }: Net.Req_TaskBox_DiscardChest): ABS_Res {
		this.seats.unlockTime[index] = null;
		this.seats.boxId[index] = null;
		this.seats.timeStamps[index] = null;
		return { IsSuccess: true };
	}

	/** The opening begins. */
	@OnUrl(EnumHttpUrl.eTaskBoxUnlockChest)
	UnlockChest({ index, timeStamp }: Net.Req_TaskBox_UnlockChest): ABS_Res {
		this.seats.timeStamps[index] = timeStamp;
		return { IsSuccess: true };
	}

	@OnUrl(EnumHttpUrl.eTaskBoxOpenChest)
	OpenChest({ index }: Net.Req_TaskBox_OpenChest): ABS_Res {
		const chest = TTaskBoxChestInfo.getConfig(this.seats.boxId[index] ?? 0);
		if (!chest) return { IsSuccess: false }; // its reward has been paid already

		const RewardList = giveReward(chest.reward);
		this.DiscardChest({ index });
		return { IsSuccess: true, RewardList };
	}

	/** Also a chest that is open already, for nothing. */
	@OnUrl(EnumHttpUrl.eTaskBoxQuicklyOpenChest)
	QuicklyOpen({ index, diamond }: Net.Req_TaskBox_QuicklyOpenChest): ABS_Res {
		if (!this.seats.boxId[index]) return { IsSuccess: false };

		if (diamond) Server_Global.ReduceItem(EnumItemType.eDiamond, diamond);
		return this.OpenChest({ index });
	}

	/** One more may open at a time. */
	@OnUrl(EnumHttpUrl.eTaskBoxUnlockBoxSeat)
	UnlockBoxSeat(): ABS_Res {
		if (this.seats.isUnlockAdditionalSeat) return { IsSuccess: true };

		this.seats.isUnlockAdditionalSeat = true;
		this.seats.goblinCount++;
		const { reward } = TActivityTreasure.row(1);
		Managers.ReportMgr.Report_Reward(EnumReport.ej加钱__tovik, reward);
		giveReward(reward);
		return { IsSuccess: true };
	}

	/** Paid refreshes count too, and take the free ones below 0. */
	@OnUrl(EnumHttpUrl.eTaskBoxRefreshTask)
	RefreshTask({ costDiamond }: Net.Req_TaskBox_RefreshTask): ABS_Res {
		this.seats.freeResetBoxTaskCount--;
		this.seats.nearResetTaskTimeStamp = NetData.TimeStamp;
		if (costDiamond) Server_Global.ReduceItem(EnumItemType.eDiamond, costDiamond);
		return { IsSuccess: true };
	}

	/** The player has watched an advertisement. */
	@OnUrl(EnumHttpUrl.eTaskBoxUnlockSeat)
	UnlockSeat(): ABS_Res {
		if (this.seats.lockSeatCount <= 0) return { IsSuccess: false };

		Server_Global.ReduceItem(EnumItemType.eAdCard, 1);
		this.seats.lockSeatCount--;
		return { IsSuccess: true };
	}

	@OnUrl(EnumHttpUrl.eTaskBoxOverTimeReport)
	OverTimeReport(): ABS_Res {
		this.seats.isReport = true;
		return { IsSuccess: true };
	}

	private get seats(): Net.StorageData_TaskBox {
		return this.Storage.taskBox;
	}
}
