import type { Diary } from "./Diary";

const HEAD = ["level", "from day", "minute", "days", "minutes", "idle s", "saving", "gold/min", "given %"];

/**
 * Returns a table with one line for each player level. Each line ends with the tasks of the level and the minutes that
 * they took, the longest first.
 */
export function paceTable(diary: Diary): string {
	const { chapters } = diary;
	const lines = chapters.map((chapter, i) => {
		const { level, day, minute, tasks, still, idle, saving, gold, given } = chapter;
		const { days, minutes } = diary.lengthOf(chapter);
		const times = [day, minute, days, minutes].map((time) => time.toFixed(1));
		const money = [gold / Math.max(1, minutes), (100 * given) / Math.max(1, gold)];
		const done = Object.entries(tasks).sort(([, a], [, b]) => b - a);
		const open = i < chapters.length - 1 ? [] : diary.openTasks.filter(({ isForLevel }) => isForLevel);
		const stood = Object.entries(still).filter(([, days]) => days > 1);
		const notes = [
			...open.map(({ name, count }) => `${name}: OPEN at ${count}`),
			...done.map(([name, minutes]) => `${name}: ${Math.round(minutes)}`),
			...stood.map(([name, days]) => `${name}: STOOD STILL for ${days} days`),
		];
		return [...[level, ...times, idle, saving, ...money.map(Math.round)].map(cell), "  ", notes.join(", ")].join("");
	});
	return [HEAD.map(cell).join(""), ...lines].join("\n");
}

function cell(content: string | number): string {
	return String(content).padStart(9);
}
