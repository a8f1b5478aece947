import type { Diary } from "./Diary";

/**
 * Returns the levels for which player `one` needs much more time than player `other`. `times` is the allowed factor
 * between their days.
 */
export function levelsReachedTooLate(one: Diary, other: Diary, times: number): string[] {
	return other.levels.flatMap(({ level, day }) => {
		const days = daysUntil(one, level);
		return days > day * times ? [`level ${level}: after ${days} days, the other player after ${day}`] : [];
	});
}

/**
 * Returns the groups of `levels` levels in which player `one` was not faster than player `other`. Skips groups that
 * player `one` has not reached.
 */
export function levelGroupsNotFaster(one: Diary, other: Diary, levels: number): string[] {
	const ends = other.levels.map(({ level }) => level).filter((level) => level % levels === 0);
	return ends.flatMap((end) => {
		const start = Math.max(1, end - levels);
		const [days, otherDays] = [one, other].map((diary) => daysUntil(diary, end) - daysUntil(diary, start));
		const isReached = daysUntil(one, start) < one.visits.length;
		return isReached && days >= otherDays
			? [`levels ${start} to ${end}: ${days} days, the other player ${otherDays}`]
			: [];
	});
}

/**
 * Returns the number of days until the player reached the level. If the player has not reached the level, returns the
 * number of all days played.
 */
function daysUntil({ levels, visits }: Diary, level: number): number {
	return levels.find((reached) => reached.level === level)?.day ?? visits.length;
}
