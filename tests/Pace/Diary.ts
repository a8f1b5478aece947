import type { SeenTask } from "./tasks";

/** Figures of one player level. */
export interface Chapter {
	level: number;
	/** Days of play before the level began. A part of a daily visit counts as a part of a day. */
	day: number;
	/** Minutes of play before the level began. */
	minute: number;
	/** Minutes from the start of the level until each task was done, by the name of the task. */
	tasks: Record<string, number>;
	/** Number of days without progress in a task, by the name of the task. */
	still: Record<string, number>;
	/** Longest time without anything to do, in seconds. */
	idle: number;
	/** Longest time between two purchases, in minutes of play. */
	saving: number;
	/** Gold that the town earned on this level while the player was watching. */
	gold: number;
	/** Gold that the sponsor gave. */
	given: number;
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
	readonly chapters: Chapter[] = [];
	/** Visits, one for each day. The last visit may not be over yet. */
	readonly visits: { minutes: number }[] = [];
	/** Total time of play, in minutes. */
	minute = 0;
	/** Tasks that are not done yet. */
	openTasks: OpenTask[] = [];
	private lastPurchase = 0;

	constructor(
		private readonly minutesADay: number,
		written?: Diary,
	) {
		Object.assign(this, structuredClone(written), { minutesADay });
	}

	get level(): number {
		return this.chapters.at(-1)?.level ?? 0;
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
	lengthOf({ level, day, minute }: Chapter): { days: number; minutes: number } {
		const end = this.chapters.find((chapter) => chapter.level === level + 1) ?? this;
		return { days: round(end.day - day), minutes: round(end.minute - minute) };
	}

	beginVisit(): void {
		this.visits.push({ minutes: 0 });
	}

	pass(seconds: number): void {
		this.minute += seconds / 60;
		this.visits[this.visits.length - 1].minutes += seconds / 60;
	}

	/** Notes the player's level and the progress of the tasks. */
	look(level: number, tasks: readonly SeenTask[]): void {
		if (level !== this.level) this.begin(level);
		this.noteDone(tasks.filter(({ isDone }) => isDone));
		const open = tasks.filter(({ isDone }) => !isDone);
		this.openTasks = open.map((task) => ({ ...task, since: this.lastChange(task) }));
	}

	idle(seconds: number): void {
		this.chapter.idle = Math.max(this.chapter.idle, Math.round(seconds));
	}

	buy(): void {
		this.chapter.saving = Math.max(this.chapter.saving, round(this.minute - this.lastPurchase));
		this.lastPurchase = this.minute;
	}

	earn(gold: number): void {
		this.chapter.gold += gold;
	}

	receive(gift: number): void {
		this.chapter.given += gift;
	}

	endVisit(): void {
		for (const { name, since } of this.openTasks) {
			if (this.visits.length > since) this.chapter.still[name] = this.visits.length - since;
		}
	}

	private get chapter(): Chapter {
		return this.chapters[this.chapters.length - 1];
	}

	private begin(level: number): void {
		// A guide can claim tasks before this diary has seen them as done.
		if (this.level > 0) this.noteDone(this.openTasks);
		const { day, minute } = this;
		const figures = { idle: 0, saving: 0, gold: 0, given: 0 };
		this.chapters.push({ level, day, minute: round(minute), tasks: {}, still: {}, ...figures });
	}

	private noteDone(tasks: readonly SeenTask[]): void {
		const { tasks: done, minute } = this.chapter;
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
