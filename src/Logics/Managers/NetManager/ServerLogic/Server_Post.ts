/*
 * Runs the trips of the post carriages. A carriage at home has a `finishTime` of 0 and a list of
 * wanted spoils, which are loaded from the market kind by kind. Once the load is complete, it
 * leaves for a random city and gets a return time. After that time the reward can be taken, which
 * sends the carriage back to the start with a new load. The sync must run first, because it
 * creates the records that the requests look up.
 */
import { EnumBuild, EnumHttpUrl, TBuilding, TItem, TPost, TPostCity, TPostHorse } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { OnUrl } from "@/Logics/Defines/OnUrl";
import { Util_Random } from "@/Utils/Util_Random";
import { correctedEnd } from "../correctedEnd";
import { NetData } from "../NetData";
import { StorageData_PostCarriage, StorageData_PostSpoils } from "../NetDataStructure";
import type { ABS_Res, Req_Post_ToCity, Req_PostAddSpoils } from "../NetReqResDataStucture";
import { ABS_ServerLogic } from "./ABS_ServerLogic";
import { drawSpoils } from "./drawSpoils";
import { giveReward } from "./giveReward";
import { Server_Global } from "./Server_Global";
import { Server_Market } from "./Server_Market";

/** Server logic for the post carriages, which take spoils to a city and come back with a reward. */
export class Server_Post extends ABS_ServerLogic {
	/**
	 * Switches the carriages with `unlock_type` 3 on or off. `isLock` is true when a carriage can
	 * be used, against its name. A trip that is under way goes on, because `GetReward` does not
	 * look at this flag.
	 */
	static MonthCardCarriage(isOn: boolean): void {
		for (const carriage of Object.values(NetData.StorageData.postInfo.postCarriageList)) {
			if (TPost.getConfig(carriage.carriageTid)?.unlock_type === 3) carriage.isLock = isOn;
		}
	}

	override OnSyncOver(): void {
		const { postCarriageList } = this.Storage.postInfo;
		for (const { id, unlock_type } of TPost.rows()) {
			// Adds records for table rows that the save does not have yet. Carriages with
			// `unlock_type` 1 can be used from the start.
			postCarriageList[id] ??= createCarriage(id, unlock_type === 1);
			postCarriageList[id].carriageTid = id; // Repairs damaged records. The game can't start if this id is missing.
		}
		for (const carriage of Object.values(postCarriageList)) {
			const trip = TPostCity.getConfig(carriage.cityId)?.cost_time ?? 0;
			// Uses the full length of the trip, because the carriage does not store by how much
			// its trip was shortened.
			carriage.finishTime = correctedEnd(carriage.finishTime, trip * 1000);
			const isKnown = carriage.needSpoils.every(({ itemId }) => TItem.getConfig(itemId));
			if (!isKnown) this.resetCarriage(carriage); // Only a newer version of the game has these spoils.
		}
	}

	/** Loads a carriage with all wanted units of one kind of spoils. */
	@OnUrl(EnumHttpUrl.ePostAddItem)
	AddItem({ carriageId, index }: Req_PostAddSpoils): ABS_Res {
		const carriage = this.carriageOf(carriageId);
		const entry = carriage?.needSpoils[index];
		// During a trip the entries show the reward, so nothing may be loaded then. The last check
		// keeps a loaded entry from taking spoils out of the market twice.
		if (!entry || carriage?.finishTime || entry.hasCount >= entry.needCount) return { IsSuccess: false };
		// Needed because `ReduceSpoils` reports a shortage only in the log, so the entry would
		// count as loaded without any spoils being taken.
		if (!CommonHelper.IsEnoughSpoils(entry.itemId, entry.needCount)) return { IsSuccess: false };

		entry.hasCount = entry.needCount;
		Server_Market.ReduceSpoils(entry.itemId, entry.needCount);
		return { IsSuccess: true };
	}

	@OnUrl(EnumHttpUrl.ePostGoToCity)
	GoToCity({ carriageId, percent }: Req_Post_ToCity): ABS_Res {
		const carriage = this.carriageOf(carriageId);
		// The check of `finishTime` keeps a travelling carriage from leaving again and getting a
		// new city.
		if (!carriage?.isLock || carriage.finishTime || !isLoaded(carriage)) return { IsSuccess: false };

		const cities = TPostHorse.row(this.Storage.global.playerLevel).random_city_id;
		const { id, cost_time, reward } = TPostCity.row(Util_Random.RangeArray(cities) as number);
		const trip = cost_time * 1000;
		// `percent` is a fraction: with 0.25, a trip of 7200 seconds takes 5400.
		const shortTrip = trip * (1 - percent);
		engine.platform.console.log("马车出发消耗时间:", trip, shortTrip);
		carriage.cityId = id;
		carriage.finishTime = NetData.TimeStamp + shortTrip;
		// From here on the entries show the reward that the carriage will bring. The payment
		// itself comes from the city's table row in `GetReward`.
		for (const [index, entry] of reward.entries()) carriage.needSpoils[index] = new StorageData_PostSpoils(...entry);
		return { IsSuccess: true };
	}

	@OnUrl(EnumHttpUrl.ePostRecivedReward)
	GetReward(carriageId: number): ABS_Res {
		const carriage = this.carriageOf(carriageId);
		// A `finishTime` of 0 means that the carriage is at home, so a reward that was already
		// taken is refused here too.
		if (!carriage?.finishTime || NetData.TimeStamp < carriage.finishTime) return { IsSuccess: false };

		// Must come before the reset, which clears the city that the reward depends on.
		const RewardList = giveReward(TPostCity.getConfig(carriage.cityId)?.reward ?? []);
		this.resetCarriage(carriage);
		return { IsSuccess: true, RewardList };
	}

	/** Buys a carriage, although the name says the opposite. Only carriages with `unlock_type` 2 are for sale. */
	@OnUrl(EnumHttpUrl.eLockPost)
	LockPost(carriageId: number): ABS_Res {
		const carriage = this.carriageOf(carriageId);
		if (!carriage || carriage.isLock) return { IsSuccess: false };

		const { unlock_type, unlock_cost } = TPost.row(carriageId);
		if (unlock_type !== 2) return { IsSuccess: true };

		const [price] = CommonHelper.ChangeToItemList(unlock_cost);
		if (!price || !Server_Global.CheckItem(price.id, price.count)) return { IsSuccess: false };

		Server_Global.ReduceItem(price);
		carriage.isLock = true;
		// A carriage that was not usable when it was created has no wanted spoils, so it gets its
		// first load now.
		this.resetCarriage(carriage);
		return { IsSuccess: true };
	}

	private resetCarriage(carriage: StorageData_PostCarriage): void {
		carriage.cityId = 0;
		carriage.finishTime = 0;
		// The load fits the player's current level, not the level at the last departure.
		carriage.needSpoils = drawLoad(this.Storage.global.playerLevel);
	}

	/**
	 * Returns undefined for an unknown id, which the requests answer with a failure.
	 */
	private carriageOf(id: number): StorageData_PostCarriage | undefined {
		return this.Storage.postInfo.postCarriageList[id];
	}
}

function createCarriage(id: number, isLock: boolean): StorageData_PostCarriage {
	const carriage = new StorageData_PostCarriage();
	carriage.carriageTid = id;
	carriage.isLock = isLock;
	// Uses the level at which the post station opens, because the player can't use the carriage earlier.
	if (isLock) carriage.needSpoils = drawLoad(TBuilding.row(EnumBuild.eYiZhan).unlock_level);
	return carriage;
}

/**
 * The table row for the level sets which spoils can be wanted, how many kinds, and the range of
 * units. New entries start without loaded units.
 */
function drawLoad(level: number): StorageData_PostSpoils[] {
	const { random_item_id, type_num, min_max_num } = TPostHorse.row(level);
	const spoils = drawSpoils({ candidates: random_item_id, kinds: type_num, count: min_max_num });
	return spoils.map(({ itemId, needCount }) => new StorageData_PostSpoils(itemId, needCount));
}

function isLoaded({ needSpoils }: StorageData_PostCarriage): boolean {
	return needSpoils.every(({ hasCount, needCount }) => hasCount >= needCount);
}
