import { BFW } from "@/Core/BaseFrameWork/BFW";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { EnumWindowType } from "@/Datas/TableConfig";
import { engine } from "@/Engine/Running";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { Managers } from "@/Logics/Managers/Managers";
import { C_Sponsor } from "@/Logics/MVCS/Control/C_Sponsor";
import { M_Game } from "@/Logics/MVCS/Model/M_Game";
import { M_LevelTask } from "@/Logics/MVCS/Model/M_LevelTask";
import { M_NoviceTask } from "@/Logics/MVCS/Model/M_NoviceTask";
import { Follower } from "../Guide/Follower";
import { GOLD } from "../ids";
import type { Town } from "../Town";
import type { Diary } from "./Diary";
import { Places } from "./Places";
import { Shopper } from "./Shopper";
import { Trade } from "./Trade";
import { seenTasks } from "./tasks";

/** Seconds from one look at the bell, or at the stores' bubbles of coins, to the next. */
const PAUSE = 10;
/** Seconds that a deed takes, and those in which he looks round when there is none. */
const [DEED, LOOK] = [0.7, 1.5];

/**
 * Somebody who follows the guide, does what tasks ask, buys sensibly, watches no ad and pays nothing. He mostly goes past
 * the windows to their models, but does only what a finger could do there, and takes his time.
 */
export class Human {
	private readonly follower: Follower;
	private readonly trade: Trade;
	private readonly places: Places;
	private readonly shopper: Shopper;
	/** Of this visit. */
	private seconds = 0;
	/** When he last had something to do. */
	private lastDeed = 0;
	private nextBell = 0;
	private nextCoins = 0;

	/** Whoever `isCareless` ignores advice: he buys no place in the market, and uses the post only when a task asks for it. */
	constructor(
		private readonly town: Town,
		private readonly diary: Diary,
		isCareless: boolean,
	) {
		this.follower = new Follower(town, 2);
		this.trade = new Trade(town, isCareless);
		this.places = new Places(town, this.trade);
		this.shopper = new Shopper(town);
	}

	async play(seconds: number): Promise<void> {
		const { clock } = this.town;
		const end = this.seconds + seconds;
		this.look();
		while (this.seconds < end) {
			const start = this.seconds;
			const ticks = clock.ticks();
			const isBusy = await this.doSomething();
			this.seconds += (clock.ticks() - ticks) / 1000;
			this.diary.pass(this.seconds - start);
			if (isBusy || this.seconds >= end) this.diary.idle(start - this.lastDeed);
			if (isBusy) this.lastDeed = this.seconds;
			this.look();
		}
		CommonHelper.CloseAllWindow();
	}

	private look(): void {
		this.diary.look(this.town.player.Lv.lv, seenTasks());
	}

	/** Goes with the guide, or does the first thing that there is to do. */
	private async doSomething(): Promise<boolean> {
		const steps = this.follower.saves.length;
		await this.follower.follow(0.3);
		const isBusy = this.follower.saves.length > steps || isSceneOn() || (await this.act());
		await this.watch(isBusy ? DEED : LOOK);
		return isBusy;
	}

	/** What comes in meanwhile is the town's own work. Rewards and refunds come with his deeds. */
	private async watch(seconds: number): Promise<void> {
		const { itemDict } = this.town.save.global;
		const before = itemDict[GOLD];
		await this.town.run(seconds, 0.1);
		this.diary.earn(itemDict[GOLD] - before);
	}

	private async act(): Promise<boolean> {
		if (await this.takeRewards()) return true;
		if (await this.trade.act()) return true;
		if (await this.meetSponsor()) return true;
		await this.collectCoins();
		return (await this.places.fill()) || (await this.shop()) || (await this.ring());
	}

	private async takeRewards(): Promise<boolean> {
		const { town } = this;
		if (BFW.UIMgr.IsOpening(EnumWindowType.eLevelReward)) {
			await town.tap(town.window(EnumWindowType.eLevelReward).Button_close.node);
			return true;
		}
		const novice = Get(M_NoviceTask);
		if (!novice.isAllDone && novice.isComplete && (await novice.GetTaskReward())) return true;
		if (!Get(M_LevelTask).IsCompleteCurTask()) return false;

		await this.rise();
		return true;
	}

	/** Claims the level's tasks, and goes on to the next level. */
	private async rise(): Promise<void> {
		const { town } = this;
		const { lv } = town.player.Lv;
		const tasks = Get(M_LevelTask);
		const { Button_level } = await town.open("WinLevel");
		await town.run(1, 0.1);
		for (const { configId } of tasks.GetTaskInfo() ?? []) await tasks.GetTaskReward(configId);
		await town.run(1, 0.1);
		if (Managers.GuideMgr.CurSubGuideId) return; // it shows him the way
		if (town.player.Lv.lv === lv) await town.tap(Button_level.node);
		await town.run(2, 0.1);
	}

	private async meetSponsor(): Promise<boolean> {
		const sponsor = Get(C_Sponsor);
		if (!sponsor.IsComeIn()) return false;

		this.diary.receive(sponsor.Reward);
		await sponsor.RecivedReward(1);
		return true;
	}

	/** They lie there anyway: that is nothing to do. */
	private async collectCoins(): Promise<void> {
		if (this.seconds < this.nextCoins) return;

		this.nextCoins = this.seconds + PAUSE;
		const { stores, save } = this.town;
		for (const id of Object.keys(save.buildStore.stores).map(Number)) {
			if (stores.GetStore(id).profit >= 1) await stores.CollectProfit(id);
		}
	}

	private async shop(): Promise<boolean> {
		const hasBought = await this.shopper.buy();
		if (hasBought) this.diary.buy();
		return hasBought;
	}

	/** Calls heroes, and takes the first ones who would come. */
	private async ring(): Promise<boolean> {
		const { player, guests } = this.town;
		const game = Get(M_Game);
		if (this.seconds < this.nextBell || player.Power < 1 || !game.CanAddHero) return false;
		if (!(await guests.FindHero())) return false;

		for (const { Uid } of game.findHeroList.slice(0, game.CanSelectHeroCount)) guests.SelectHero(Uid);
		await guests.CreateFindHero();
		this.nextBell = this.seconds + PAUSE;
		return true;
	}
}

/** The game shows something, and takes no taps meanwhile. */
function isSceneOn(): boolean {
	const isCovered = engine.scene.canvas.children.some(({ name, active }) => name === "[GuideTouchMask]" && active);
	return Managers.GuideMgr.IsMainGuiding && isCovered;
}
