import { MemoryStorage } from "@/Engine/Headless/MemoryStorage";
import { newTown } from "../newTown";
import type { Town } from "../Town";
import { DAY } from "../times";
import { Diary } from "./Diary";

const FIRST_EVENING = new Date(2027, 0, 4, 20).getTime();

export interface Player {
	minutesADay: number;
	/** Start value for the random numbers. */
	seed: number;
	/** True if the player buys no cells in the market, and uses the post station only when a task asks for it. */
	isCareless: boolean;
}

/** Saved game and diary of a simulated player. Another test run can continue from here. */
export interface Bookmark {
	/** Time on the device clock, in milliseconds. */
	now: number;
	/** Texts that the game keeps on the device, by their keys. */
	storage: Record<string, string>;
	diary: Diary;
}

/** Plays one visit every evening. A visit ends when the player's minutes for the day are over. */
export class DailyPlay {
	readonly diary: Diary;
	private now: number;
	private storage: Record<string, string>;

	/** Continues from the bookmark if there is one. */
	constructor(
		private readonly player: Player,
		bookmark?: Bookmark,
	) {
		this.diary = new Diary(player.minutesADay, bookmark?.diary);
		this.now = bookmark?.now ?? FIRST_EVENING;
		this.storage = bookmark?.storage ?? {};
	}

	/** Plays one visit a day. Calls `onLevel` with a bookmark after each new level. */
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
		// `newTown` loads all modules again, so `SimulatedPlayer` must be imported after that call.
		const { SimulatedPlayer } = await import("./SimulatedPlayer");
		const simulated = new SimulatedPlayer(town, diary, player.isCareless);
		while (diary.minutesLeft > 0) {
			const { level } = diary;
			await simulated.play(Math.min(60, diary.minutesLeft * 60));
			if (diary.level > level) onLevel(await this.makeBookmark(town));
		}
		diary.endVisit();
		await this.makeBookmark(town);
	}

	private async makeBookmark(town: Town): Promise<Bookmark> {
		await town.sendToBackground(0); // The game saves all changes when it goes to the background.
		this.storage = town.storageTexts;
		return { now: town.clock.now(), storage: this.storage, diary: this.diary };
	}
}
