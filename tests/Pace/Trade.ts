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

interface Wish {
	itemId: number;
	/** What is still missing. */
	count: number;
}

/** Serves the trader and the carriages out of the market, and keeps room in it. */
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
		for (const carriage of this.carriages) if (await this.serve(carriage)) return true;
		if (await this.buyCarriage()) return true;
		return Get(M_Market).isFullGrid && ((await this.buyGrid()) || (await this.throwAway()));
	}

	/** What the trader who is here and the carriages at home want. */
	get wishes(): Wish[] {
		const trader = Get(M_Business);
		const wanted = trader.IsComeIn ? trader.Spoils : [];
		const loads = this.carriages.filter(({ finishTime }) => finishTime === 0).flatMap(({ spoils }) => spoils);
		return [
			...wanted.map(({ itemId, needCount }) => ({ itemId, count: needCount })),
			...loads.map(({ itemId, needCount, hasCount }) => ({ itemId, count: needCount - hasCount })),
		];
	}

	/** His own, as far as he uses them. */
	private get carriages(): PostCarriageInfo[] {
		const isAsked = openTasks().some(({ target_type }) => target_type === EnumTaskType.eDealWithPostStation);
		if (!CommonHelper.IsUnlockBuilding(EnumBuild.eYiZhan) || (this.isCareless && !isAsked)) return [];

		const carriages = Get(M_Post).GetPostCarriage();
		return carriages.filter(({ isLock }) => isLock); // "lock" means owned
	}

	/** The next one, if he can pay for it. */
	private async buyCarriage(): Promise<boolean> {
		if (this.isCareless || this.carriages.length === 0) return false;

		const post = Get(M_Post);
		const next = post.GetPostCarriage().find((carriage) => !carriage.isLock && carriage.GetLockCost());
		const price = next?.GetLockCost();
		if (!next || !price || !CommonHelper.CheckIsEnoughItem(price.id, price.count)) return false;

		await post.LockCarriage(next.carriageId);
		return true;
	}

	/** Takes what it has brought, or loads it and sends it off. */
	private async serve(carriage: PostCarriageInfo): Promise<boolean> {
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

	/** For gold that he can spare, or for a card that he has been given. */
	private async buyGrid(): Promise<boolean> {
		const { id, count } = Get(M_Market).needUnlockGrid?.unlockCondition ?? {};
		const { itemDict } = this.town.save.global;
		const canSpare = id === GOLD && Number(count) <= itemDict[GOLD] * 0.5;
		const hasCard = id === AD_CARD && Number(count) <= (itemDict[AD_CARD] ?? 0);
		if (this.isCareless || !(canSpare || hasCard)) return false;

		await Get(C_Market).UnlockMarketGrid();
		return true;
	}

	/** Of the kind of which there are most that nobody asks for. */
	private async throwAway(): Promise<boolean> {
		const { gridList } = this.town.save.market;
		const surplus = new Map<number, number>();
		const add = (itemId: number, count: number) => surplus.set(itemId, (surplus.get(itemId) ?? 0) + count);
		for (const { spoilsTid, spoilsCount } of gridList) add(spoilsTid, spoilsCount);
		for (const { itemId, count } of this.wishes) add(itemId, -count);
		const surplusIn = (grid: number) => surplus.get(gridList[grid].spoilsTid) ?? 0;
		const [grid] = [...gridList.keys()].sort((a, b) => surplusIn(b) - surplusIn(a));
		if (surplusIn(grid) <= 0) return false;

		await Get(C_Market).DeleteMarketGrid(grid);
		return true;
	}
}
