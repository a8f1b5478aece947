import { mkdirSync, readdirSync, readFileSync, writeFileSync } from "node:fs";
import type { Bookmark, Player } from "./DailyPlay";
import type { Diary } from "./Diary";
import { paceTable } from "./paceTable";

/** Where plays leave their diaries beside each other, each with its table, and with a bookmark for every level. */
export class Records {
	private readonly name: string;

	/** Without a folder nothing is written. */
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

	/** The diaries of every two players in the folder of whom this holds. */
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
