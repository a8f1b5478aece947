import { MemoryStorage } from "@/Engine/Headless/MemoryStorage";
import type { Town } from "../Town";

/** Copy of the device's storage before or after a guide step. */
export class GuideSnapshot {
	readonly now: number;
	/** True if the guide step has changed the player's buildings, level, tasks or chests. */
	readonly hasProgress: boolean;
	private readonly texts: Record<string, string>;
	private readonly progress: string;

	constructor(
		town: Town,
		readonly step: number,
		before?: GuideSnapshot,
	) {
		this.now = town.clock.now();
		this.texts = town.storageTexts;
		this.progress = progressIn(town);
		this.hasProgress = before !== undefined && before.progress !== this.progress;
	}

	get storage(): MemoryStorage {
		return new MemoryStorage(this.texts);
	}
}

function progressIn({ save }: Town): string {
	const { build, buildStore, buildCave, buildSkill, global, noviceTask, levelTask, taskBox } = save;
	const storesAndCaves = [...Object.values(buildStore.stores), ...Object.values(buildCave.caves)];
	const staffSeats = storesAndCaves.map((building) => [building.staffs, building.isAutos.flat().length]);
	const customerSeats = Object.values(buildStore.stores).map((store) => store.heros.flat().length);
	return JSON.stringify([
		build,
		staffSeats,
		customerSeats,
		buildSkill,
		global.playerLevel,
		noviceTask,
		levelTask,
		taskBox.timeStamps,
	]);
}
