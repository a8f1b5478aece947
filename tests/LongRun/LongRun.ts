import { EnumGlobalEvent } from "@/Logics/Defines/EnumGlobalEvent";
import type { StorageData_Hero_Info } from "@/Logics/Managers/NetManager/NetDataStructure";
import type { Town } from "../Town";
import { faultsOf } from "./faultsOf";
import { Owner } from "./Owner";

/**
 * Longest time that a hero may stay in the town, in seconds. This is enough to fulfil all wishes and to wait in every
 * queue.
 */
const LONGEST_STAY = 600;
/** Longest time that a monster may stand in one place, in seconds. This is enough to wait for a hero and to fight. */
const LONGEST_STAND = 60;
/** Time between two checks of the town, in seconds. */
const CHECK_INTERVAL = 10;

interface Visit {
	since: number;
	hero: StorageData_Hero_Info;
}

/** Plays a busy town, and throws an error if a check finds a fault in the town. */
export class LongRun {
	/** How many heroes have left, how often a hero found no free seat, and how many monsters were beaten. */
	readonly counts = { left: 0, crowded: 0, beaten: 0 };
	private seconds = 0;
	private readonly visits = new Map<number, Visit>();
	/**
	 * Position of each monster, by the name of its node. `since` is the time when the monster was first seen at this
	 * position, in seconds from the start of the run.
	 */
	private monsterPlaces = new Map<string, { x: number; y: number; since: number }>();
	private readonly crowded: unknown[];
	private readonly beaten: unknown[];
	private readonly owner: Owner;

	constructor(private readonly town: Town) {
		this.owner = new Owner(town);
		this.crowded = town.recordEvents(EnumGlobalEvent.eUpdateBuildingCrowedState);
		this.beaten = town.recordEvents(EnumGlobalEvent.eGameReduceMonster);
	}

	async play(minutes: number): Promise<void> {
		for (const end = this.seconds + minutes * 60; this.seconds < end; this.seconds++) {
			if (this.town.scene.CanAutoSpawnHero) await this.town.scene.FindCreateHeroByAllPower();
			await this.town.run(1, 0.1);
			if (this.seconds % CHECK_INTERVAL !== 0) continue;

			await this.town.sendToBackground(0); // The game saves all changes when it goes to the background.
			this.check();
			this.owner.act();
		}
	}

	private check(): void {
		this.counts.crowded += this.crowded.splice(0).length;
		this.counts.beaten += this.beaten.splice(0).length;
		this.noteNewHeroes();
		this.countLeftHeroes();
		const faults = [...faultsOf(this.town), ...this.findLateHeroes(), ...this.findStuckMonsters()];
		this.town.console.lines.length = 0;
		if (faults.length === 0) return;

		const time = new Date(this.seconds * 1000).toISOString().slice(11, 19);
		throw new Error(`After ${time} in a full town:\n${faults.join("\n")}`);
	}

	private noteNewHeroes(): void {
		for (const hero of Object.values(this.town.save.hero.heroDic)) {
			if (!this.visits.has(hero.uid)) this.visits.set(hero.uid, { since: this.seconds, hero });
		}
	}

	private countLeftHeroes(): void {
		for (const { hero } of this.visits.values()) {
			if (this.town.save.hero.heroDic[hero.uid]) continue;

			this.visits.delete(hero.uid);
			this.counts.left++;
		}
	}

	/** Returns descriptions of the monsters that have not moved for too long. */
	private findStuckMonsters(): string[] {
		const monsters = this.town.scene.MonsterContainerNode.children.filter(({ name }) => name.startsWith("monster_"));
		const before = this.monsterPlaces;
		this.monsterPlaces = new Map(
			monsters.map(({ name, x, y }) => {
				const place = before.get(name);
				return [name, place?.x === x && place.y === y ? place : { x, y, since: this.seconds }];
			}),
		);
		const stuck = [...this.monsterPlaces].filter(([, { since }]) => this.seconds - since > LONGEST_STAND);
		return stuck.map(([name, { x, y }]) => `${name} has not moved from ${x}, ${y} for more than ${LONGEST_STAND} s`);
	}

	private findLateHeroes(): string[] {
		const late = [...this.visits.values()].filter(({ since }) => this.seconds - since > LONGEST_STAY);
		return late.map(
			({ hero }) => `hero ${hero.uid} is still in the town after ${LONGEST_STAY} s: ${JSON.stringify(hero)}`,
		);
	}
}
