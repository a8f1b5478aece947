import type { SeenTask } from "./tasks";

/** Statistics for one player level of the simulated player. */
export interface LevelStatistics {
	level: number;
	/** Days of play before the level began. A part of a daily visit counts as a part of a day. */
	day: number;
	/** Minutes of play before the level began. */
	minute: number;
	/** Minutes from the start of the level until each level task was done, by the name of the task. */
	tasks: Record<string, number>;
	/** Largest number of days in a row without progress in a task, by the name of the task. */
	daysWithoutProgress: Record<string, number>;
	/** Longest time without anything to do, in seconds. */
	longestIdle: number;
	/** Longest time between two purchases, in minutes of play. */
	longestSaving: number;
	/** Gold that the town earned during the pauses between the player's actions. */
	gold: number;
	/** Gold that the sponsor gave on this level. */
	sponsorGold: number;
}

interface OpenTask extends SeenTask {
	/** Number of the visit in which `count` last changed. */
	since: number;
}

/**
 * Statistics of a simulated player. Contains only simple data, so that the diary can be saved as JSON and continued
 * later.
 */
export class Diary {
	readonly levels: LevelStatistics[] = [];
	/** Visits, one for each day. The last visit may not be over yet. */
	readonly visits: { minutes: number }[] = [];
	/** Total time of play, in minutes. */
	minute = 0;
	/** Current tasks that are not done yet. */
	openTasks: OpenTask[] = [];
	private lastPurchase = 0;

	constructor(
		private readonly minutesADay: number,
		written?: Diary,
	) {
		Object.assign(this, structuredClone(written), { minutesADay });
	}

	get level(): number {
		return this.levels.at(-1)?.level ?? 0;
	}

	/** Number of days played. Today's visit counts as a part of a day until it is over. */
	get day(): number {
		const { visits, minutesADay } = this;
		return round(Math.max(0, visits.length - 1) + Math.min(1, (visits.at(-1)?.minutes ?? 0) / minutesADay));
	}

	/** Time left in today's visit, in minutes. */
	get minutesLeft(): number {
		return this.minutesADay - (this.visits.at(-1)?.minutes ?? this.minutesADay);
	}

	/** Returns how long the player stayed on the level. For the current level, returns the time until now. */
	lengthOf({ level, day, minute }: LevelStatistics): { days: number; minutes: number } {
		const end = this.levels.find((other) => other.level === level + 1) ?? this;
		return { days: round(end.day - day), minutes: round(end.minute - minute) };
	}

	beginVisit(): void {
		this.visits.push({ minutes: 0 });
	}

	addTime(seconds: number): void {
		this.minute += seconds / 60;
		this.visits[this.visits.length - 1].minutes += seconds / 60;
	}

	/** Notes the player's level and the progress of the tasks. */
	noteProgress(level: number, tasks: readonly SeenTask[]): void {
		if (level !== this.level) this.beginLevel(level);
		this.noteDone(tasks.filter(({ isDone }) => isDone));
		const open = tasks.filter(({ isDone }) => !isDone);
		this.openTasks = open.map((task) => ({ ...task, since: this.lastChange(task) }));
	}

	noteIdle(seconds: number): void {
		this.currentLevel.longestIdle = Math.max(this.currentLevel.longestIdle, Math.round(seconds));
	}

	notePurchase(): void {
		this.currentLevel.longestSaving = Math.max(this.currentLevel.longestSaving, round(this.minute - this.lastPurchase));
		this.lastPurchase = this.minute;
	}

	noteEarnings(gold: number): void {
		this.currentLevel.gold += gold;
	}

	noteSponsorGold(gold: number): void {
		this.currentLevel.sponsorGold += gold;
	}

	endVisit(): void {
		const longestPauses = this.currentLevel.daysWithoutProgress;
		for (const { name, since } of this.openTasks) {
			const days = this.visits.length - since;
			if (days > 0) longestPauses[name] = Math.max(days, longestPauses[name] ?? 0);
		}
	}

	private get currentLevel(): LevelStatistics {
		return this.levels[this.levels.length - 1];
	}

	private beginLevel(level: number): void {
		// The open level tasks were done since the last call of `noteProgress`. Otherwise the level would not have changed.
		if (this.level > 0) this.noteDone(this.openTasks);
		this.levels.push({
			level,
			day: this.day,
			minute: round(this.minute),
			tasks: {},
			daysWithoutProgress: {},
			longestIdle: 0,
			longestSaving: 0,
			gold: 0,
			sponsorGold: 0,
		});
	}

	private noteDone(tasks: readonly SeenTask[]): void {
		const { tasks: done, minute } = this.currentLevel;
		for (const { name, isForLevel } of tasks) if (isForLevel) done[name] ??= round(this.minute - minute);
	}

	private lastChange({ name, count }: SeenTask): number {
		const before = this.openTasks.find((task) => task.name === name);
		return before?.count === count ? before.since : this.visits.length;
	}
}

function round(figure: number): number {
	return Math.round(figure * 10) / 10;
}
