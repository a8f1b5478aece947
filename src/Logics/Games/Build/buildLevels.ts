import type { Level } from "@/Logics/Commons/Level";

/** Tells the level what the next one needs. `expCosts` goes by level and has an entry for each, the last one too. */
export function limitLevel(level: Level, expCosts: readonly number[]): void {
	level.isMaxLevel = level.lv >= expCosts.length;
	level.needUpgradeExp = level.isMaxLevel ? 0 : expCosts[level.lv];
}

/** Spends the experience on as many levels as it pays for. */
export function raiseLevel(level: Level, expCosts: readonly number[]): void {
	while (!level.isMaxLevel && level.exp >= level.needUpgradeExp) {
		level.exp -= level.needUpgradeExp;
		level.lv++;
		limitLevel(level, expCosts);
	}
}
