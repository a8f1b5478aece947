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
import { Shopper } from "./Shopper";
import { SlotFiller } from "./SlotFiller";
import { Trade } from "./Trade";
import { seenTasks } from "./tasks";

/** Time between two calls for heroes, and between two collections of the stores' coins, in seconds. */
const REPEAT_INTERVAL = 10;
/** Time that an action takes, and waiting time if there is nothing to do, in seconds. */
const [ACTION_TIME, WAITING_TIME] = [0.7, 1.5];

/**
 * Player who follows the guides, does the tasks and buys sensibly. Watches no ads and spends no real money. Mostly
 * calls the models directly instead of tapping in windows.
 */
export class SimulatedPlayer {
	private readonly follower: Follower;
	private readonly trade: Trade;
	private readonly slotFiller: SlotFiller;
	private readonly shopper: Shopper;
	/** Time played in this visit, in seconds. */
	private seconds = 0;
	/** Time of the last action, in seconds since the start of the visit. */
	private lastAction = 0;
	private nextCall = 0;
	private nextCoins = 0;

	/** A careless player buys no cells in the market, and uses the post station only when a task asks for it. */
	constructor(
		private readonly town: Town,
		private readonly diary: Diary,
		isCareless: boolean,
	) {
		this.follower = new Follower(town, 2);
		this.trade = new Trade(town, isCareless);
		this.slotFiller = new SlotFiller(town, this.trade);
		this.shopper = new Shopper(town);
	}

	async play(seconds: number): Promise<void> {
		const { clock } = this.town;
		const end = this.seconds + seconds;
		this.noteProgress();
		while (this.seconds < end) {
			const start = this.seconds;
			const ticks = clock.ticks();
			const isBusy = await this.doSomething();
			this.seconds += (clock.ticks() - ticks) / 1000;
			this.diary.addTime(this.seconds - start);
			if (isBusy || this.seconds >= end) this.diary.noteIdle(start - this.lastAction);
			if (isBusy) this.lastAction = this.seconds;
			this.noteProgress();
		}
		CommonHelper.CloseAllWindow();
	}

	private noteProgress(): void {
		this.diary.noteProgress(this.town.player.Lv.lv, seenTasks());
	}

	/** Follows the guide, or does the first action that is possible. Returns false if there was nothing to do. */
	private async doSomething(): Promise<boolean> {
		const steps = this.follower.snapshots.length;
		await this.follower.follow(0.3);
		const isBusy = this.follower.snapshots.length > steps || isGuideSceneRunning() || (await this.act());
		await this.letTimePass(isBusy ? ACTION_TIME : WAITING_TIME);
		return isBusy;
	}

	/**
	 * Lets time pass, and notes the gold that the town earns meanwhile. Rewards are not included, because the player gets
	 * them during an action.
	 */
	private async letTimePass(seconds: number): Promise<void> {
		const { itemDict } = this.town.save.global;
		const before = itemDict[GOLD];
		await this.town.run(seconds, 0.1);
		this.diary.noteEarnings(itemDict[GOLD] - before);
	}

	private async act(): Promise<boolean> {
		if (await this.takeRewards()) return true;
		if (await this.trade.act()) return true;
		if (await this.meetSponsor()) return true;
		await this.collectCoins();
		return (await this.slotFiller.fill()) || (await this.shop()) || (await this.callHeroes());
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

		await this.levelUp();
		return true;
	}

	/** Claims the rewards of the level tasks, and goes on to the next player level. */
	private async levelUp(): Promise<void> {
		const { town } = this;
		const { lv } = town.player.Lv;
		const tasks = Get(M_LevelTask);
		const { Button_level } = await town.open("WinLevel");
		await town.run(1, 0.1);
		for (const { configId } of tasks.GetTaskInfo() ?? []) await tasks.GetTaskReward(configId);
		await town.run(1, 0.1);
		if (Managers.GuideMgr.CurSubGuideId) return; // The guide then leads the player to the next level.
		if (town.player.Lv.lv === lv) await town.tap(Button_level.node);
		await town.run(2, 0.1);
	}

	private async meetSponsor(): Promise<boolean> {
		const sponsor = Get(C_Sponsor);
		if (!sponsor.IsComeIn()) return false;

		this.diary.noteSponsorGold(sponsor.Reward);
		await sponsor.RecivedReward(1);
		return true;
	}

	/** Collects the stores' coins from time to time. This does not count as an action. */
	private async collectCoins(): Promise<void> {
		if (this.seconds < this.nextCoins) return;

		this.nextCoins = this.seconds + REPEAT_INTERVAL;
		const { stores, save } = this.town;
		for (const id of Object.keys(save.buildStore.stores).map(Number)) {
			if (stores.GetStore(id).profit >= 1) await stores.CollectProfit(id);
		}
	}

	private async shop(): Promise<boolean> {
		const hasBought = await this.shopper.buy();
		if (hasBought) this.diary.notePurchase();
		return hasBought;
	}

	/** Calls heroes, and invites as many of them as possible. Returns false if no heroes can be called now. */
	private async callHeroes(): Promise<boolean> {
		const { player, gameControl } = this.town;
		const game = Get(M_Game);
		if (this.seconds < this.nextCall || player.Power < 1 || !game.CanAddHero) return false;
		if (!(await gameControl.FindHero())) return false;

		for (const { Uid } of game.findHeroList.slice(0, game.CanSelectHeroCount)) gameControl.SelectHero(Uid);
		await gameControl.CreateFindHero();
		this.nextCall = this.seconds + REPEAT_INTERVAL;
		return true;
	}
}

/** Returns whether a guide is running and blocks all taps, for example between two guide steps. */
function isGuideSceneRunning(): boolean {
	const isCovered = engine.scene.canvas.children.some(({ name, active }) => name === "[GuideTouchMask]" && active);
	return Managers.GuideMgr.IsMainGuiding && isCovered;
}
