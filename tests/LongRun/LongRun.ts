import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import type { StorageData_Hero_Info } from "@/Logics/Managers/NetManager/NetDataStructure";
import type { Town } from "../Town";
import { faultsOf } from "./faultsOf";
import { Owner } from "./Owner";

/**
 * Longest possible stay of a hero in the town, in seconds. In this time, a hero can fulfil all wishes and wait in every
 * queue.
 */
const LONGEST_STAY = 600;
/**
 * Longest time that a monster can stand in one place, in seconds. In this time, a monster waits for its hero and
 * fights.
 */
const LONGEST_REST = 60;
/** Time between two checks of the town, in seconds. */
const WATCH = 10;

interface Guest {
	since: number;
	hero: StorageData_Hero_Info;
}

/** Plays a town that is always full, and throws an error if a check finds a fault in the town. */
export class LongRun {
	/** How many heroes have left, how often a hero found no free seat, and how many monsters were beaten. */
	readonly counts = { left: 0, crowded: 0, beaten: 0 };
	private seconds = 0;
	private readonly guests = new Map<number, Guest>();
	/**
	 * Position of each monster, by the name of its node. `since` is the time when the monster arrived there, in seconds
	 * from the start of the test.
	 */
	private places = new Map<string, { x: number; y: number; since: number }>();
	private readonly crowded: unknown[];
	private readonly beaten: unknown[];
	private readonly owner: Owner;

	constructor(private readonly town: Town) {
		this.owner = new Owner(town);
		this.crowded = town.hear(EnumGlobalEvent.eUpdateBuildingCrowedState);
		this.beaten = town.hear(EnumGlobalEvent.eGameReduceMonster);
	}

	async play(minutes: number): Promise<void> {
		for (const end = this.seconds + minutes * 60; this.seconds < end; this.seconds++) {
			if (this.town.scene.CanAutoSpawnHero) await this.town.scene.FindCreateHeroByAllPower();
			await this.town.run(1, 0.1);
			if (this.seconds % WATCH !== 0) continue;

			await this.town.leave(0); // The game saves everything when the player leaves.
			this.look();
			this.owner.act();
		}
	}

	private look(): void {
		this.counts.crowded += this.crowded.splice(0).length;
		this.counts.beaten += this.beaten.splice(0).length;
		this.greet();
		this.part();
		const faults = [...faultsOf(this.town), ...this.stuck(), ...this.rooted()];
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

	/** Returns descriptions of the monsters that have not moved for too long. */
	private rooted(): string[] {
		const monsters = this.town.scene.MonsterContainerNode.children.filter(({ name }) => name.startsWith("monster_"));
		const before = this.places;
		this.places = new Map(
			monsters.map(({ name, x, y }) => {
				const place = before.get(name);
				return [name, place?.x === x && place.y === y ? place : { x, y, since: this.seconds }];
			}),
		);
		const rooted = [...this.places].filter(([, { since }]) => this.seconds - since > LONGEST_REST);
		return rooted.map(([name, { x, y }]) => `${name} stands at ${x}, ${y} for good`);
	}

	private stuck(): string[] {
		const late = [...this.guests.values()].filter(({ since }) => this.seconds - since > LONGEST_STAY);
		return late.map(({ hero }) => `hero ${hero.uid} is still here: ${JSON.stringify(hero)}`);
	}
}
