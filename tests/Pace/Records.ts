import { mkdirSync, readdirSync, readFileSync, writeFileSync } from "node:fs";
import type { Bookmark, Player } from "./DailyPlay";
import type { Diary } from "./Diary";
import { paceTable } from "./paceTable";

export interface Record {
	player: Player;
	diary: Diary;
}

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

	keep(bookmark: Bookmark): void {
		this.write(`${this.name}-level-${bookmark.diary.level}.json`, JSON.stringify(bookmark));
		this.finish(bookmark.diary);
	}

	finish(diary: Diary): void {
		this.write(`${this.name}.diary.json`, JSON.stringify({ player: this.player, diary }));
		this.write(`${this.name}.txt`, `${paceTable(diary)}\n`);
	}

	/** What there is in the folder of all plays, this one too. */
	read(): Record[] {
		const { folder } = this;
		if (!folder) return [];

		const files = readdirSync(folder).filter((file) => file.endsWith(".diary.json"));
		return files.map((file) => JSON.parse(readFileSync(`${folder}/${file}`, "utf8")));
	}

	private write(file: string, text: string): void {
		if (this.folder) writeFileSync(`${this.folder}/${file}`, text);
	}
}
