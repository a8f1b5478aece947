import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import type { StorageData_Hero_Info } from "@/Logics/Managers/NetManager/NetDataStructure";
import type { Town } from "../Town";
import { faultsOf } from "./faultsOf";
import { Owner } from "./Owner";

/** Seconds in which a hero does all that he can want, with every queue on his way. */
const LONGEST_STAY = 600;
/** Seconds from one look at the town to the next. */
const WATCH = 10;

interface Guest {
	since: number;
	hero: StorageData_Hero_Info;
}

/** Plays a town that is always full, and fails as soon as something is wrong in it. */
export class LongRun {
	/** The heroes who left, and how often one found no seat. */
	readonly counts = { left: 0, crowded: 0 };
	private seconds = 0;
	private readonly guests = new Map<number, Guest>();
	private readonly crowded: unknown[];
	private readonly owner: Owner;

	constructor(private readonly town: Town) {
		this.owner = new Owner(town);
		this.crowded = town.hear(EnumGlobalEvent.eUpdateBuildingCrowedState);
	}

	async play(minutes: number): Promise<void> {
		for (const end = this.seconds + minutes * 60; this.seconds < end; this.seconds++) {
			if (this.town.scene.CanAutoSpawnHero) await this.town.scene.FindCreateHeroByAllPower();
			await this.town.run(1, 0.1);
			if (this.seconds % WATCH !== 0) continue;

			this.look();
			this.owner.act();
		}
	}

	private look(): void {
		this.counts.crowded += this.crowded.splice(0).length;
		this.greet();
		this.part();
		const faults = [...faultsOf(this.town), ...this.stuck()];
		this.town.console.lines.length = 0;
		if (faults.length === 0) return;

		const time = new Date(this.seconds * 1000).toISOString().slice(11, 19);
		throw new Error(`After ${time} in a full town:\n${faults.join("\n")}`);
	}

	private greet(): void {
		for (const hero of Object.values(this.town.save.hero.heroDic)) {
			if (!this.guests.has(hero.uid)) this.guests.set(hero.uid, { since: this.seconds, hero });
		}
	}

	private part(): void {
		for (const { hero } of this.guests.values()) {
			if (this.town.save.hero.heroDic[hero.uid]) continue;

			this.guests.delete(hero.uid);
			this.counts.left++;
		}
	}

	private stuck(): string[] {
		const late = [...this.guests.values()].filter(({ since }) => this.seconds - since > LONGEST_STAY);
		return late.map(({ hero }) => `hero ${hero.uid} is still here: ${JSON.stringify(hero)}`);
	}
}
