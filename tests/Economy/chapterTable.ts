import type { Chapter } from "./PaperGame";

const HEAD = [
	"level",
	"minutes",
	"idle",
	"heroes",
	"stores",
	"fights",
	"trade",
	"sponsor",
	"rewards",
	"income",
	"bought",
	"  longest wait",
];

/** The levels as a table: gold by the minute and its sources, and the longest wait for a purchase. */
export function chapterTable(chapters: Chapter[]): string {
	const lines = chapters.map((chapter) => {
		const { level, minutes, idle, heroes, earned, steps } = chapter;
		const { stores, fights, trade, sponsor, rewards } = earned;
		const byTheMinute = [stores, fights, trade, sponsor, rewards].map((gold) => gold / minutes);
		const numbers = [level, minutes, idle, heroes, ...byTheMinute, incomeOf(chapter), steps.length];
		const { wait, name, gold } = longestWait(chapter);
		return [...numbers.map((n) => n.toFixed()), `   ${wait.toFixed(1)}  ${name} (${gold})`];
	});
	return [HEAD, ...lines].map((line) => line.map((cell) => cell.padStart(8)).join("")).join("\n");
}

/** Gold by the minute. */
export const incomeOf = ({ earned, minutes }: Chapter) => Object.values(earned).reduce((a, b) => a + b, 0) / minutes;

/** Without any purchase it is the whole level. */
export const longestWait = ({ steps, minutes }: Chapter) =>
	steps.reduce((a, b) => (b.wait > a.wait ? b : a), { name: "nothing", gold: 0, wait: steps.length ? 0 : minutes });
