import { mkdirSync, readdirSync, readFileSync, writeFileSync } from "node:fs";
import type { Bookmark, Player } from "./DailyPlay";
import type { Diary } from "./Diary";
import { paceTable } from "./paceTable";

/**
 * Writes the results of a simulated player into a folder: a diary, a table, and a bookmark for each new level. Reads
 * the diaries of all players in this folder for comparisons.
 */
export class Records {
	private readonly name: string;

	/** Writes no files if `folder` is undefined. */
	constructor(
		private readonly player: Player,
		private readonly folder?: string,
	) {
		const { minutesADay, seed, isCareless } = player;
		this.name = `${minutesADay}-minutes-seed-${seed}${isCareless ? "-careless" : ""}`;
		if (folder) mkdirSync(folder, { recursive: true });
	}

	keepBookmark(bookmark: Bookmark): void {
		this.write(`-level-${bookmark.diary.level}.json`, JSON.stringify(bookmark));
		this.keepDiary(bookmark.diary);
	}

	keepDiary(diary: Diary): void {
		this.write(".diary.json", JSON.stringify({ player: this.player, diary }));
		this.write(".txt", `${paceTable(diary)}\n`);
	}

	/** Returns the diaries of all pairs of players for which `isPair` is true. */
	pairs(isPair: (one: Player, other: Player) => boolean): [Diary, Diary][] {
		const all = this.read();
		return all.flatMap((one) => {
			const others = all.filter((other) => isPair(one.player, other.player));
			return others.map((other): [Diary, Diary] => [one.diary, other.diary]);
		});
	}

	private read(): { player: Player; diary: Diary }[] {
		const { folder } = this;
		if (!folder) return [];

		const files = readdirSync(folder).filter((file) => file.endsWith(".diary.json"));
		return files.map((file) => JSON.parse(readFileSync(`${folder}/${file}`, "utf8")));
	}

	private write(ending: string, text: string): void {
		if (this.folder) writeFileSync(`${this.folder}/${this.name}${ending}`, text);
	}
}
