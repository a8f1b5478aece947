import type { Chapter } from "./PaperGame";

const HEAD = [
	"level",
	"minutes",
	"idle",
	"heroes",
	"stores",
	"fights",
	"sponsor",
	"rewards",
	"share",
	"  longest wait",
];

/** The levels as a table: gold by the minute, the stores' share of it, and the longest wait for a purchase. */
export function chapterTable(chapters: Chapter[]): string {
	const lines = chapters.map((chapter) => {
		const { level, minutes, idle, heroes, earned } = chapter;
		const { stores, fights, sponsor, rewards } = earned;
		const share = stores / (stores + fights + sponsor + rewards);
		const { wait, name, gold } = longestWait(chapter);
		const numbers = [
			level,
			minutes,
			idle,
			heroes,
			stores / minutes,
			fights / minutes,
			sponsor / minutes,
			rewards / minutes,
		];
		return [
			...numbers.map((n) => n.toFixed()),
			`${(100 * share).toFixed()}%`,
			`   ${wait.toFixed(1)}  ${name} (${gold})`,
		];
	});
	return [HEAD, ...lines].map((line) => line.map((cell) => cell.padStart(8)).join("")).join("\n");
}

export const longestWait = ({ steps }: Chapter) => steps.reduce((a, b) => (b.wait > a.wait ? b : a));
