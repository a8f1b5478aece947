import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumBuild, EnumTaskType } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { C_Market } from "@/Logics/MVCS/Control/C_Market";
import { M_Business } from "@/Logics/MVCS/Model/M_Business";
import { M_Market } from "@/Logics/MVCS/Model/M_Market";
import { M_Post } from "@/Logics/MVCS/Model/M_Post";
import type { PostCarriageInfo } from "@/Logics/MVCS/Model/PostCarriageInfo";
import { AD_CARD, GOLD } from "../ids";
import type { Town } from "../Town";
import { openTasks } from "./tasks";

interface WantedSpoils {
	itemId: number;
	/** Number of units that must still be delivered. */
	count: number;
}

/** Sells spoils from the market to the trader, loads the carriages, and makes room when the market is full. */
export class Trade {
	constructor(
		private readonly town: Town,
		private readonly isCareless: boolean,
	) {}

	async act(): Promise<boolean> {
		const trader = Get(M_Business);
		if (trader.IsComeIn && trader.GetCanSell()) {
			await trader.Sell(0);
			return true;
		}
		for (const carriage of this.carriages) if (await this.useCarriage(carriage)) return true;
		if (await this.buyCarriage()) return true;
		return Get(M_Market).isFullGrid && ((await this.buyCell()) || (await this.throwAwaySpoils()));
	}

	/** Spoils that the trader and the carriages need now. */
	get wantedSpoils(): WantedSpoils[] {
		const trader = Get(M_Business);
		const forTrader = trader.IsComeIn ? trader.Spoils : [];
		const forCarriages = this.carriages.filter(({ finishTime }) => finishTime === 0).flatMap(({ spoils }) => spoils);
		return [
			...forTrader.map(({ itemId, needCount }) => ({ itemId, count: needCount })),
			...forCarriages.map(({ itemId, needCount, hasCount }) => ({ itemId, count: needCount - hasCount })),
		];
	}

	/** Carriages that the player owns. Empty if the player does not use the post station now. */
	private get carriages(): PostCarriageInfo[] {
		const isAsked = openTasks().some(({ target_type }) => target_type === EnumTaskType.eDealWithPostStation);
		if (!CommonHelper.IsUnlockBuilding(EnumBuild.eYiZhan) || (this.isCareless && !isAsked)) return [];

		const carriages = Get(M_Post).GetPostCarriage();
		return carriages.filter(({ isLock }) => isLock); // `isLock` is true for carriages that the player owns.
	}

	/** Buys the next carriage. Returns false if nothing was bought. */
	private async buyCarriage(): Promise<boolean> {
		if (this.isCareless || this.carriages.length === 0) return false;

		const post = Get(M_Post);
		const next = post.GetPostCarriage().find((carriage) => !carriage.isLock && carriage.GetLockCost());
		const price = next?.GetLockCost();
		if (!next || !price || !CommonHelper.CheckIsEnoughItem(price.id, price.count)) return false;

		await post.LockCarriage(next.carriageId);
		return true;
	}

	/**
	 * Claims the reward of a carriage, or loads the carriage and sends it away. Returns false if the carriage is on a
	 * trip or still needs spoils.
	 */
	private async useCarriage(carriage: PostCarriageInfo): Promise<boolean> {
		const post = Get(M_Post);
		const { carriageId, hasReward, finishTime, spoils } = carriage;
		if (hasReward) {
			await post.GetReward(carriageId);
			return true;
		}
		if (finishTime) return false;

		for (const [index, { hasCount, needCount }] of spoils.entries()) {
			if (hasCount < needCount) await post.AddSpoils(carriageId, index);
		}
		if (!carriage.CanGotoCity()) return false;

		await post.GotoCity(carriageId);
		return true;
	}

	/**
	 * Buys the next cell in the market. Pays with ad cards, or with at most half of the player's gold. Returns false if
	 * nothing was bought.
	 */
	private async buyCell(): Promise<boolean> {
		const { id, count } = Get(M_Market).needUnlockGrid?.unlockCondition ?? {};
		const { itemDict } = this.town.save.global;
		const canSpare = id === GOLD && Number(count) <= itemDict[GOLD] * 0.5;
		const hasCard = id === AD_CARD && Number(count) <= (itemDict[AD_CARD] ?? 0);
		if (this.isCareless || !(canSpare || hasCard)) return false;

		await Get(C_Market).UnlockMarketGrid();
		return true;
	}

	/**
	 * Throws away the spoils of one cell in the market. Chooses the kind with the most units that are not needed. Returns
	 * false if all spoils are needed.
	 */
	private async throwAwaySpoils(): Promise<boolean> {
		const { gridList } = this.town.save.market;
		const surplus = new Map<number, number>();
		const add = (itemId: number, count: number) => surplus.set(itemId, (surplus.get(itemId) ?? 0) + count);
		for (const { spoilsTid, spoilsCount } of gridList) add(spoilsTid, spoilsCount);
		for (const { itemId, count } of this.wantedSpoils) add(itemId, -count);
		const surplusIn = (grid: number) => surplus.get(gridList[grid].spoilsTid) ?? 0;
		const [grid] = [...gridList.keys()].sort((a, b) => surplusIn(b) - surplusIn(a));
		if (surplusIn(grid) <= 0) return false;

		await Get(C_Market).DeleteMarketGrid(grid);
		return true;
	}
}
