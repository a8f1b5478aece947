import type { SeenTask } from "./tasks";

/** What one level was like. */
export interface Chapter {
	level: number;
	/** When it began: after so many days with a visit each, and so many minutes of play. */
	day: number;
	minute: number;
	/** After how many minutes on the level each of its tasks was done. */
	tasks: Record<string, number>;
	/** Tasks whose count stood still, and for how many days. */
	still: Record<string, number>;
	/** The most seconds without anything to do. */
	idle: number;
	/** The most minutes of play between two purchases. */
	saving: number;
	/** What the town earned while he watched, and what the sponsor gave. */
	gold: number;
	given: number;
}

interface OpenTask extends SeenTask {
	/** The visit in which its count last changed. */
	since: number;
}

/** What somebody's days were like: nothing but figures, so it can be written down and gone on with. */
export class Diary {
	readonly chapters: Chapter[] = [];
	/** One a day. The last one may still go on. */
	readonly visits: { minutes: number }[] = [];
	/** Of play, in all. */
	minute = 0;
	/** What is still asked for. */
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

	/** Days with a visit each, today's as far as it has come. */
	get day(): number {
		const { visits, minutesADay } = this;
		return round(Math.max(0, visits.length - 1) + Math.min(1, (visits.at(-1)?.minutes ?? 0) / minutesADay));
	}

	/** Of today's visit. */
	get minutesLeft(): number {
		return this.minutesADay - (this.visits.at(-1)?.minutes ?? this.minutesADay);
	}

	/** The last chapter as far as it has come. */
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

	/** At the player's level and tasks. */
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
		if (this.level > 0) this.noteDone(this.openTasks); // the guide has claimed them at once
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
