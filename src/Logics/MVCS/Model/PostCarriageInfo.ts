import { TItem, TPost, TPostCity, type TPostRow } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { Item } from "@/Logics/Commons/Item";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import type { StorageData_PostCarriage, StorageData_PostSpoils } from "@/Logics/Managers/NetManager/NetDataStructure";
import { Util_Time } from "@/Utils/Util_Time";

/** A post carriage as the windows see it: always as the save data have it now. */
export class PostCarriageInfo {
	readonly config: TPostRow;

	constructor(readonly data: StorageData_PostCarriage) {
		this.config = TPost.row(data.carriageTid);
	}

	/** 0: at home. */
	get finishTime(): number {
		return this.data.finishTime;
	}

	get carriageId(): number {
		return this.data.carriageTid;
	}

	/** Despite its name true when the carriage is the player's. */
	get isLock(): boolean {
		return this.data.isLock;
	}

	/** At home what it is to take along, else what it brings. */
	get spoils(): StorageData_PostSpoils[] {
		return this.data.needSpoils;
	}

	get cityName(): string {
		return TPostCity.getConfig(this.data.cityId)?.city_name ?? "";
	}

	/** On its way. */
	get isRun(): boolean {
		return this.finishTime !== 0 && NetData.TimeStamp < this.finishTime;
	}

	/** Back, with something for the player. */
	get hasReward(): boolean {
		return this.finishTime !== 0 && NetData.TimeStamp >= this.finishTime;
	}

	/** None if it can't be bought. */
	GetLockCost(): Item | null {
		const [id, count] = this.config.unlock_cost;
		return this.config.unlock_type === 2 && id !== undefined ? new Item(id, count) : null;
	}

	get costIcon(): string {
		return TItem.getConfig(this.GetLockCost()?.id ?? 0)?.icon ?? "";
	}

	get costStr(): string {
		return this.GetLockCost()?.count.toString() ?? "";
	}

	/** "01:02:05", and nothing at home. */
	GetTimeStr(): string {
		const now = NetData.TimeStamp;
		const isOnItsWay = this.finishTime !== 0 && now <= this.finishTime;
		return isOnItsWay ? Util_Time.TimeStampToFormatTimeStr_Hour(now, this.finishTime) : "";
	}

	/** All that it is to take along is loaded. */
	CanGotoCity(): boolean {
		return this.spoils.every(({ hasCount, needCount }) => hasCount >= needCount);
	}

	/** Offers an ad when diamonds are short. */
	CanLock(): boolean {
		const cost = this.GetLockCost();
		return cost !== null && CommonHelper.CheckIsEnoughItem(cost, true);
	}
}
