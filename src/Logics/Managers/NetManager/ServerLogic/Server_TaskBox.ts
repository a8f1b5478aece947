import { EnumHttpUrl, EnumReport, TActivityTreasure, TTaskBoxChestInfo } from "@/Datas/TableConfig";
import { EnumItemType } from "@/Logics/Defines/EnumItemType";
import { OnUrl } from "@/Logics/Defines/OnUrl";
import { Managers } from "@/Logics/Managers/Managers";
import { correctedEnd } from "../correctedEnd";
import { NetData } from "../NetData";
import type { ABS_Res } from "../NetReqResDataStucture";
import type * as Net from "../NetReqResDataTaskBoxStucture";
import { ABS_ServerLogic } from "./ABS_ServerLogic";
import { giveReward } from "./giveReward";
import { Server_Global } from "./Server_Global";

/**
 * Server logic for the chests that the player has won, and for refreshing the chest task. Does not check whether the
 * player can pay.
 */
export class Server_TaskBox extends ABS_ServerLogic {
	override OnSyncOver(): void {
		const { timeStamps, unlockTime } = this.taskBox;
		this.taskBox.timeStamps = timeStamps.map((end, seat) => end && correctedEnd(end, (unlockTime[seat] ?? 0) * 1000));
	}

	@OnUrl(EnumHttpUrl.eTaskBoxAddChest)
	AddChest({ index, boxId, unlockTime }: Net.Req_TaskBox_AddChest): ABS_Res {
		this.taskBox.unlockTime[index] = unlockTime;
		this.taskBox.boxId[index] = boxId;
		this.taskBox.timeStamps[index] = null;
		return { IsSuccess: true };
	}

	@OnUrl(EnumHttpUrl.eTaskBoxDiscardChest)
	DiscardChest({ index }: Net.Req_TaskBox_DiscardChest): ABS_Res {
		this.taskBox.unlockTime[index] = null;
		this.taskBox.boxId[index] = null;
		this.taskBox.timeStamps[index] = null;
		return { IsSuccess: true };
	}

	/** Starts to open a chest. */
	@OnUrl(EnumHttpUrl.eTaskBoxUnlockChest)
	UnlockChest({ index, timeStamp }: Net.Req_TaskBox_UnlockChest): ABS_Res {
		this.taskBox.timeStamps[index] = timeStamp;
		return { IsSuccess: true };
	}

	@OnUrl(EnumHttpUrl.eTaskBoxOpenChest)
	OpenChest({ index }: Net.Req_TaskBox_OpenChest): ABS_Res {
		const chest = TTaskBoxChestInfo.getConfig(this.taskBox.boxId[index] ?? 0);
		if (!chest) return { IsSuccess: false }; // For example, the chest was already opened.

		const RewardList = giveReward(chest.reward);
		this.DiscardChest({ index });
		return { IsSuccess: true, RewardList };
	}

	/** Opens a chest immediately for diamonds. The price is 0 if the chest's opening time is over. */
	@OnUrl(EnumHttpUrl.eTaskBoxQuicklyOpenChest)
	QuicklyOpen({ index, diamond }: Net.Req_TaskBox_QuicklyOpenChest): ABS_Res {
		if (!this.taskBox.boxId[index]) return { IsSuccess: false };

		if (diamond) Server_Global.ReduceItem(EnumItemType.eDiamond, diamond);
		return this.OpenChest({ index });
	}

	/** Lets the player open two chests at the same time, and gives a reward. A second call changes nothing. */
	@OnUrl(EnumHttpUrl.eTaskBoxUnlockBoxSeat)
	UnlockBoxSeat(): ABS_Res {
		if (this.taskBox.isUnlockAdditionalSeat) return { IsSuccess: true };

		this.taskBox.isUnlockAdditionalSeat = true;
		this.taskBox.goblinCount++;
		const { reward } = TActivityTreasure.row(1);
		Managers.ReportMgr.Report_Reward(EnumReport.ej加钱__tovik, reward);
		giveReward(reward);
		return { IsSuccess: true };
	}

	/**
	 * Counts a refresh of the chest task and takes the price. Paid refreshes also reduce the number of free refreshes.
	 */
	@OnUrl(EnumHttpUrl.eTaskBoxRefreshTask)
	RefreshTask({ costDiamond }: Net.Req_TaskBox_RefreshTask): ABS_Res {
		this.taskBox.freeResetBoxTaskCount--;
		this.taskBox.nearResetTaskTimeStamp = NetData.TimeStamp;
		if (costDiamond) Server_Global.ReduceItem(EnumItemType.eDiamond, costDiamond);
		return { IsSuccess: true };
	}

	/** Unlocks one more chest seat for an ad card. */
	@OnUrl(EnumHttpUrl.eTaskBoxUnlockSeat)
	UnlockSeat(): ABS_Res {
		if (this.taskBox.lockSeatCount <= 0) return { IsSuccess: false };

		Server_Global.ReduceItem(EnumItemType.eAdCard, 1);
		this.taskBox.lockSeatCount--;
		return { IsSuccess: true };
	}

	@OnUrl(EnumHttpUrl.eTaskBoxOverTimeReport)
	OverTimeReport(): ABS_Res {
		this.taskBox.isReport = true;
		return { IsSuccess: true };
	}

	private get taskBox(): Net.StorageData_TaskBox {
		return this.Storage.taskBox;
	}
}
