import { MemoryStorage } from "@/Engine/Headless/MemoryStorage";
import { newTown } from "../newTown";
import type { Town } from "../Town";
import { Diary } from "./Diary";

const FIRST_EVENING = new Date(2027, 0, 4, 20).getTime();
const DAY = 24 * 3600 * 1000;

export interface Player {
	minutesADay: number;
	/** Of chance. */
	seed: number;
	/** Ignores advice. */
	isCareless: boolean;
}

/** A town as a player has left it, and how he came there. */
export interface Bookmark {
	/** The device's clock. */
	now: number;
	/** What the game keeps on the device. */
	storage: Record<string, string>;
	diary: Diary;
}

/** Somebody looks in every evening, and closes the game when he has played his minutes. */
export class DailyPlay {
	readonly diary: Diary;
	private now: number;
	private storage: Record<string, string>;

	/** Goes on from a bookmark, if there is one. */
	constructor(
		private readonly player: Player,
		bookmark?: Bookmark,
	) {
		this.diary = new Diary(player.minutesADay, bookmark?.diary);
		this.now = bookmark?.now ?? FIRST_EVENING;
		this.storage = bookmark?.storage ?? {};
	}

	/** Tells of each new level. */
	async play(days: number, onLevel: (bookmark: Bookmark) => void): Promise<void> {
		for (let day = 0; day < days; day++) {
			await this.visit(onLevel);
			this.now += DAY;
		}
	}

	private async visit(onLevel: (bookmark: Bookmark) => void): Promise<void> {
		const { diary, now, player } = this;
		if (diary.minutesLeft <= 0) diary.beginVisit();
		const seed = player.seed * 10_000 + diary.visits.length;
		const town = await newTown({ isGuided: true, storage: new MemoryStorage(this.storage), now, seed });
		await town.enter();
		const { Human } = await import("./Human"); // each visit is a run of its own
		const human = new Human(town, diary, player.isCareless);
		while (diary.minutesLeft > 0) {
			const { level } = diary;
			await human.play(Math.min(60, diary.minutesLeft * 60));
			if (diary.level > level) onLevel(await this.mark(town));
		}
		diary.endVisit();
		await this.mark(town);
	}

	private async mark(town: Town): Promise<Bookmark> {
		await town.leave(0); // everything is saved then
		const keys = town.storage.keys();
		this.storage = Object.fromEntries(keys.map((key) => [key, town.storage.get(key) ?? ""]));
		return { now: town.clock.now(), storage: this.storage, diary: this.diary };
	}
}
