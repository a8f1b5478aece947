import { MemoryStorage } from "@/Engine/Headless/MemoryStorage";
import type { Town } from "../Town";

/** Copy of the device's storage after a guide step. */
export class Save {
	readonly now: number;
	/** True if the player has bought, claimed or ordered something in the guide step. */
	readonly hasDeed: boolean;
	private readonly texts: Record<string, string>;
	private readonly deeds: string;

	constructor(
		town: Town,
		readonly step: number,
		before?: Save,
	) {
		this.now = town.clock.now();
		this.texts = Object.fromEntries(town.storage.keys().map((key) => [key, town.storage.get(key) as string]));
		this.deeds = deedsIn(town);
		this.hasDeed = before !== undefined && before.deeds !== this.deeds;
	}

	get storage(): MemoryStorage {
		return new MemoryStorage(this.texts);
	}
}

function deedsIn({ save }: Town): string {
	const { build, buildStore, buildCave, buildSkill, global, noviceTask, levelTask, taskBox } = save;
	const houses = [...Object.values(buildStore.stores), ...Object.values(buildCave.caves)];
	const seats = houses.map((house) => [house.staffs, house.isAutos.flat().length]);
	const chairs = Object.values(buildStore.stores).map((store) => store.heros.flat().length);
	return JSON.stringify([
		build,
		seats,
		chairs,
		buildSkill,
		global.playerLevel,
		noviceTask,
		levelTask,
		taskBox.timeStamps,
	]);
}
