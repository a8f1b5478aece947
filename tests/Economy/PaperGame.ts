/*
 * Simulates the town's progress with average rates instead of single heroes, so heroes, goods and
 * fights can be fractions. Each step moves the clock, lets heroes come and go, books the income,
 * finishes constructions, claims rewards and then shops. Rates are per minute and are multiplied
 * by `pace` to get the share of one step. Whatever happens is also counted in both task lists, and
 * when all tasks of a level are done, the level rises and its chapter is closed.
 */
import { ARENA, FAME, GOLD, POST, POWER, TRADER } from "@tests/ids";
import {
	type Amount,
	EnumTaskType,
	TBuilding,
	TConfig,
	TNoviceTask,
	TPlayerLevelConfig,
	TPlayerLevelTask,
} from "@/Datas/TableConfig";
import { type Minute, minuteOf } from "./minuteOf";
import { goldOf, nextPurchase } from "./nextPurchase";
import { type Offer, offersOf } from "./offersOf";
import { add, countOf, newPaperTown, openHouse, type PaperTown } from "./PaperTown";
import { TaskList } from "./TaskList";
import { journey, tradersGold } from "./trade";

/** What one player level was like. */
export interface Chapter {
	level: number;
	minutes: number;
	/** Of these, the minutes in which only a construction was missing, or nothing was for sale any more. */
	idle: number;
	heroes: number;
	earned: Record<"stores" | "fights" | "trade" | "sponsor" | "rewards", number>;
	/** What was bought, with the minutes since the purchase before. */
	steps: { name: string; gold: number; wait: number }[];
}

/** Everything is counted in minutes; the game moves on by ten seconds, and by more when levels take hours. */
const paceOf = (level: number) => (level < 12 ? 1 / 6 : level < 25 ? 1 / 2 : 1);
/** How long the player takes to choose heroes and to notice the sponsor. */
const SUMMONS = 0.5;
const SPONSOR = 0.25;
/** The player thinks of purchases after so many steps. */
const THOUGHT = 3;
/** The trader and the carriages come and go more often, but want many spoils. */
const TRADE = 10;

/**
 * Works for rows whose `args` is a single number. Row 74 holds a list, so `sponsorPays` reads it
 * directly.
 */
const setting = (id: number) => TConfig.getConfig(id)?.args as number;

/** The game in averages, played by somebody who never leaves, watches no ad and buys sensibly. */
export class PaperGame {
	readonly chapters: Chapter[] = [];

	private readonly town: PaperTown = newPaperTown();
	private readonly levelTasks = new TaskList(TPlayerLevelTask.Select(() => true));
	private readonly noviceTasks = new TaskList(TNoviceTask.Select(() => true));
	/**
	 * A copy, because `claimRewards` removes finished tasks from it while the task list keeps its
	 * own rows.
	 */
	private readonly novices = [...this.noviceTasks.rows];
	/**
	 * Paid purchases that take time. Entries stay here after their end, so `step` has to pick them
	 * by time.
	 */
	private readonly constructions: { offer: Offer; end: number }[] = [];
	private now = 0;
	/** The minutes of one step. */
	private pace = paceOf(1);
	private heroes = 0;
	/** A minute, as it has lately been. */
	private arrivals = 1;
	private nextHero = 1;
	private nextSummons = 0;
	private nextSponsor = 0;
	private nextThought = 0;
	private lastPurchase = 0;
	/**
	 * `heroesGo` needs a length of stay before it has worked out its first minute, so this one is
	 * made for no heroes.
	 */
	private minute: Minute = minuteOf(this.town, 0);
	private chapter = this.newChapter();

	/** Ends early when a level cannot be finished. */
	play(levels: number): Chapter[] {
		// A chapter that lasts 1440 minutes stops the loop and is missing from the result, because
		// only `rise` adds chapters.
		while (this.chapters.length < levels && this.chapter.minutes < 24 * 60) this.step();
		return this.chapters;
	}

	private step(): void {
		this.pace = paceOf(this.town.level);
		this.now += this.pace;
		this.chapter.minutes += this.pace;
		this.heroesCome();
		this.heroesGo();
		this.trade();
		this.sponsorPays();
		// The window covers just the time since the last step, so a finished entry is not taken
		// again later. This comes before `claimRewards`, so that a new building can complete a
		// task in the same step.
		for (const { offer } of this.constructions.filter(({ end }) => end <= this.now && end > this.now - this.pace))
			this.take(offer);
		this.claimRewards();
		this.shop();
	}

	private heroesCome(): void {
		const room = (TPlayerLevelConfig.getConfig(this.town.level)?.hero_num_limit ?? 0) - this.heroes;
		let come = 0;
		if (this.now >= this.nextHero && room >= 1) {
			come++;
			// Counted from the arrival. If the town was full for a while, the next hero therefore
			// comes as soon as there is room.
			this.nextHero = this.now + setting(1) / 60;
		}
		const power = countOf(this.town, POWER);
		if (power < setting(10)) add(this.town, [POWER, (this.pace * 60) / setting(11)]);
		// `power` was read before the refill above, so that refill counts from the next step on.
		// The whole group must fit in beside a hero who has just walked in.
		if (power >= 1 && this.now >= this.nextSummons && room >= come + setting(37)) {
			add(this.town, [POWER, -1]);
			come += setting(37);
			this.count(EnumTaskType.eRecruitHero, 0, setting(37));
			this.nextSummons = this.now + SUMMONS;
		}
		this.heroes += come;
		this.chapter.heroes += come;
		// Moving average over about three minutes. With a pace of 1/2 and one arrival, the rate is
		// 2 and the weight 1/6, so a value of 1 becomes about 1.17.
		this.arrivals += (come / this.pace - this.arrivals) * (this.pace / 3);
	}

	/** Heroes are counted when they leave, with all that they have done. */
	private heroesGo(): void {
		// With 6 heroes, a pace of 1/2 and a stay of 10 minutes, 0.3 heroes leave. The inner
		// `Math.max` keeps a stay shorter than one step, or of zero, from letting more leave than
		// are there.
		const leaving = Math.min(this.heroes, (this.heroes * this.pace) / Math.max(this.pace, this.minute.stay));
		this.heroes -= leaving;
		this.minute = minuteOf(this.town, leaving / this.pace);
		const { sold, caught, kills, spoils, storeGold, fightGold, fame } = this.minute;
		this.earn("stores", storeGold * this.pace);
		this.earn("fights", fightGold * this.pace);
		this.gainFame(fame * this.pace);
		this.count(EnumTaskType.eEntertainHero, 0, leaving);
		this.count(EnumTaskType.eCollectGold, GOLD, storeGold * this.pace);
		this.count(EnumTaskType.eSellToMarket, 0, spoils * this.pace);
		for (const [good, units] of sold) {
			this.count(EnumTaskType.eSellProp, good, units * this.pace);
			this.count(EnumTaskType.eProductCargo, good, (units * this.pace) / 5);
		}
		for (const [monster, fights] of kills) {
			this.count(EnumTaskType.eKillMonster, monster, fights * this.pace);
			this.count(EnumTaskType.ePutInMonster, ARENA, fights * this.pace);
		}
		for (const { monster, count } of caught)
			this.count(EnumTaskType.eCatchMonster, monster, (count * this.pace) / setting(56));
		// The first skill of every building is automatic production; switching it on is a tap.
		for (const [id, { skills }] of Object.entries(this.town.houses)) {
			// Counted again in each step, so that a task which begins after the skill was bought
			// can still see it.
			if (skills) this.count(EnumTaskType.eSetAutoProduct, Number(id), 1);
		}
	}

	private trade(): void {
		const { houses, level } = this.town;
		if (TRADER in houses) {
			this.count(EnumTaskType.eDealWithMen, 0, this.pace / TRADE);
			this.earn("trade", (tradersGold(level) * this.pace) / TRADE);
		}
		if (POST in houses) {
			const { minutes, brings } = journey(level);
			// A journey shorter than `TRADE` is treated as taking 10 minutes.
			const journeys = this.pace / Math.max(minutes, TRADE);
			this.count(EnumTaskType.eDealWithPostStation, 0, journeys);
			for (const [item, count] of brings) this.receive([item, count * journeys], "trade");
		}
	}

	private sponsorPays(): void {
		if (this.town.level < 2 || this.now < this.nextSponsor) return;
		const offers = TConfig.getConfig(74)?.args as number[];
		// Levels beyond the end of the list get its last offer: with 3 offers, level 5 reads index
		// 2.
		this.earn("sponsor", offers[Math.min(this.town.level, offers.length) - 1]);
		this.nextSponsor = this.now + setting(70) / 60 + SPONSOR;
	}

	private claimRewards(): void {
		// A loop, because the next novice task may already be done when it begins.
		while (this.novices.length && this.noviceTasks.isDone(this.novices[0])) {
			this.receive((this.novices.shift() as (typeof this.novices)[0]).reward);
			this.noviceTasks.begin(this.novices.slice(0, 1));
		}
		const tasks = this.currentTasks();
		const open = tasks.filter((task) => !this.levelTasks.isDone(task));
		// The check of the length is needed because `every` is true for an empty list.
		if (open.length && open.every(({ target_type }) => target_type === EnumTaskType.eUnlockBuild))
			this.chapter.idle += this.pace;
		// A level without tasks does not rise, so `play` stops at its time limit.
		if (tasks.length === 0 || open.length) return;
		for (const { reward } of tasks) this.receive(reward);
		this.rise();
	}

	private rise(): void {
		for (const amount of TPlayerLevelConfig.getConfig(this.town.level)?.reward_item ?? []) this.receive(amount);
		// The order matters: the reward belongs to the old chapter, while `newChapter` and
		// `currentTasks` read the raised level. Gifts are counted after `begin`, when the new
		// tasks are already current.
		this.chapters.push(this.chapter);
		this.town.level++;
		this.chapter = this.newChapter();
		this.levelTasks.begin(this.currentTasks());
		const isGift = ({ id, unlock_level, unlock_cost }: { id: number; unlock_level: number; unlock_cost: Amount }) =>
			unlock_level <= this.town.level && unlock_cost[1] === 0 && id !== ARENA && !(id in this.town.houses);
		for (const { id } of TBuilding.Select(isGift)) {
			openHouse(this.town, id);
			this.count(EnumTaskType.eUnlockBuild, id, 1);
		}
	}

	private shop(): void {
		if (this.now < this.nextThought) return;
		this.nextThought = this.now + THOUGHT * this.pace;
		const isBeingBuilt = ({ name }: Offer) => this.constructions.some(({ offer }) => offer.name === name);
		for (;;) {
			// Built anew for each purchase, because the one before may have completed a task.
			const tasks = [
				...this.currentTasks().filter((task) => !this.levelTasks.isDone(task)),
				...this.novices.slice(0, 1),
			];
			const offer = nextPurchase(this.town, tasks, Math.max(1, this.arrivals), isBeingBuilt);
			if (!offer) {
				// Adds the whole time until the next thought, because the shop is not visited in
				// between.
				if (!offersOf(this.town).some(goldOf)) this.chapter.idle += THOUGHT * this.pace;
				return;
			}
			add(this.town, [offer.cost[0], -offer.cost[1]]);
			this.chapter.steps.push({ name: offer.name, gold: goldOf(offer), wait: this.now - this.lastPurchase });
			this.lastPurchase = this.now;
			// The price is already paid, but the effect waits: 90 seconds bought at minute 10 end
			// at 11.5.
			if (offer.seconds) this.constructions.push({ offer, end: this.now + offer.seconds / 60 });
			else this.take(offer);
		}
	}

	private take(offer: Offer): void {
		const { house, events } = offer;
		// A function, because the level is read before and after the purchase. An offer with a
		// `house` needs that house to exist already.
		const levelOf = () => (house === undefined ? 0 : this.town.houses[house].level);
		const before = levelOf();
		offer.buy(this.town);
		for (const [type, id] of events) this.count(type, id, 1);
		if (house === undefined) return;
		this.gainFame(goldOf(offer));
		// Level 2 counts for two, and caves don't count.
		const gained = levelOf() - before;
		// From level 1 to 3 the gain is 2 and the count 3; from 2 to 3 both are 1.
		if (gained && house < 12) this.count(EnumTaskType.eUplevelBuild, house, before === 1 ? gained + 1 : gained);
	}

	private currentTasks = () => this.levelTasks.rows.filter(({ level }) => level === this.town.level);

	private count(type: EnumTaskType, id: number, amount: number): void {
		this.levelTasks.count(type, id, amount);
		this.noviceTasks.count(type, id, amount);
	}

	private receive(amount: Amount, from: keyof Chapter["earned"] = "rewards"): void {
		// Gold goes through `earn`, so that it also shows up in the chapter's totals.
		if (amount[0] === GOLD) this.earn(from, amount[1]);
		else add(this.town, amount);
	}

	private earn(from: keyof Chapter["earned"], gold: number): void {
		add(this.town, [GOLD, gold]);
		this.chapter.earned[from] += gold;
	}

	private gainFame(fame: number): void {
		add(this.town, [FAME, fame]);
		this.count(EnumTaskType.ePrestige, FAME, fame);
	}

	private newChapter(): Chapter {
		const earned = { stores: 0, fights: 0, trade: 0, sponsor: 0, rewards: 0 };
		return { level: this.town.level, minutes: 0, idle: 0, heroes: 0, earned, steps: [] };
	}
}
