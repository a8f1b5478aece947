import type { Diary } from "./Diary";

const HEAD = ["level", "from day", "minute", "days", "minutes", "idle s", "saving", "gold/min", "sponsor%"];

/**
 * Returns a table with one line for each player level. Each line ends with notes about tasks, such as the minutes until
 * a task was done.
 */
export function paceTable(diary: Diary): string {
	const { levels } = diary;
	const lines = levels.map((statistics, i) => {
		const { level, day, minute, tasks, daysWithoutProgress, longestIdle, longestSaving, gold, sponsorGold } =
			statistics;
		const { days, minutes } = diary.lengthOf(statistics);
		const times = [day, minute, days, minutes].map((time) => time.toFixed(1));
		const money = [gold / Math.max(1, minutes), (100 * sponsorGold) / Math.max(1, gold)];
		const done = Object.entries(tasks).sort(([, a], [, b]) => b - a);
		const open = i < levels.length - 1 ? [] : diary.openTasks.filter(({ isForLevel }) => isForLevel);
		const stuck = Object.entries(daysWithoutProgress).filter(([, days]) => days > 1);
		const notes = [
			...open.map(({ name, count }) => `${name}: OPEN at ${count}`),
			...done.map(([name, minutes]) => `${name}: ${Math.round(minutes)}`),
			...stuck.map(([name, days]) => `${name}: NO PROGRESS for ${days} days`),
		];
		return [
			...[level, ...times, longestIdle, longestSaving, ...money.map(Math.round)].map(cell),
			"  ",
			notes.join(", "),
		].join("");
	});
	return [HEAD.map(cell).join(""), ...lines].join("\n");
}

function cell(content: string | number): string {
	return String(content).padStart(9);
}
