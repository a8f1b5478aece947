import type { Diary } from "./Diary";

/** The levels for which one player needed more than so many times as many days as the other. */
export function slowerThan(one: Diary, other: Diary, times: number): string[] {
	return other.chapters.flatMap(({ level, day }) => {
		const days = daysUntil(one, level);
		return days > day * times ? [`level ${level}: ${days} days, not ${day}`] : [];
	});
}

/** Of each so many levels, those that took one player no fewer days than the other. */
export function notQuickerThan(one: Diary, other: Diary, levels: number): string[] {
	const ends = other.chapters.map(({ level }) => level).filter((level) => level % levels === 0);
	return ends.flatMap((end) => {
		const start = Math.max(1, end - levels);
		const [days, otherDays] = [one, other].map((diary) => daysUntil(diary, end) - daysUntil(diary, start));
		const isReached = daysUntil(one, start) < one.visits.length;
		return isReached && days >= otherDays ? [`levels ${start} to ${end}: ${days} days, not ${otherDays}`] : [];
	});
}

/** Or as far as was played. */
function daysUntil({ chapters, visits }: Diary, level: number): number {
	return chapters.find((chapter) => chapter.level === level)?.day ?? visits.length;
}
