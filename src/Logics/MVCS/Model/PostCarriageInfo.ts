import { TItem, TPost, TPostCity, type TPostRow } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { Item } from "@/Logics/Commons/Item";
import { NetData } from "@/Logics/Managers/NetManager/NetData";
import type { StorageData_PostCarriage, StorageData_PostSpoils } from "@/Logics/Managers/NetManager/NetDataStructure";
import { Util_Time } from "@/Utils/Util_Time";

/** Post carriage, as the post station's window shows it. `data` is the live save data, not a copy. */
export class PostCarriageInfo {
	readonly config: TPostRow;

	constructor(readonly data: StorageData_PostCarriage) {
		this.config = TPost.row(data.carriageTid);
	}

	/** Time when the carriage comes back, in milliseconds. 0 if there is no trip and no reward to take. */
	get finishTime(): number {
		return this.data.finishTime;
	}

	get carriageId(): number {
		return this.data.carriageTid;
	}

	/** True if the player owns the carriage. The name says the opposite. */
	get isLock(): boolean {
		return this.data.isLock;
	}

	/** Spoils that the player must load. After the departure, this list contains the reward of the trip. */
	get spoils(): StorageData_PostSpoils[] {
		return this.data.needSpoils;
	}

	get cityName(): string {
		return TPostCity.getConfig(this.data.cityId)?.city_name ?? "";
	}

	/** True while the carriage is travelling. */
	get isRun(): boolean {
		return this.finishTime !== 0 && NetData.TimeStamp < this.finishTime;
	}

	/** True if the carriage is back and its reward has not been taken. */
	get hasReward(): boolean {
		return this.finishTime !== 0 && NetData.TimeStamp >= this.finishTime;
	}

	/** Returns the price of the carriage. Returns null if the carriage is not for sale. */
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

	/** Returns the remaining travel time, such as "01:02:05". Returns an empty text if the carriage is not on its way. */
	GetTimeStr(): string {
		const now = NetData.TimeStamp;
		const isOnItsWay = this.finishTime !== 0 && now <= this.finishTime;
		return isOnItsWay ? Util_Time.TimeStampToFormatTimeStr_Hour(now, this.finishTime) : "";
	}

	/** Returns whether all spoils for the trip are loaded. */
	CanGotoCity(): boolean {
		return this.spoils.every(({ hasCount, needCount }) => hasCount >= needCount);
	}

	/** Returns whether the player can pay for the carriage. Offers an ad if the player has too few diamonds. */
	CanLock(): boolean {
		const cost = this.GetLockCost();
		return cost !== null && CommonHelper.CheckIsEnoughItem(cost, true);
	}
}
