import { seeded } from "@/Engine/Headless/seeded";
import { EnumCaveMonsterSlotState } from "@/Logics/Defines/EnumCaveMonsterSlotState";
import type { Town } from "../Town";

/**
 * Player who keeps the stores, the caves and the arena filled. Also removes batches and assigns workers again, even
 * while heroes are buying.
 */
export class Owner {
	private readonly random = seeded(7);

	constructor(private readonly town: Town) {}

	/** Does some actions without waiting for their results, because a real player does not wait either. */
	act(): void {
		const { save, stores } = this.town;
		const seats = Object.entries(save.buildStore.stores).flatMap(([id, { staffs }]) =>
			staffs.map((worker, staff) => ({ storeId: Number(id), staff, worker: worker as number })),
		);
		for (const { storeId, staff } of seats) stores.AddCargo(storeId, staff, false);

		const { storeId, staff, worker } = seats[Math.floor(this.random() * seats.length)];
		if (this.random() < 0.3) stores.ReplaceStaff(storeId, staff, worker);
		else if (stores.FindCargoInAppointPosition(storeId, staff, 0)) stores.DelCargo(storeId, staff, 0);
		this.fillCaves();
		this.fillArena();
	}

	private fillCaves(): void {
		const { save, caves } = this.town;
		const seats = Object.entries(save.buildCave.caves).flatMap(([id, { staffs }]) =>
			staffs.map((worker, staff) => ({ caveId: Number(id), staff, worker: worker as number })),
		);
		for (const { caveId, staff } of seats) caves.AddMonster(caveId, staff, false);

		const { caveId, staff, worker } = seats[Math.floor(this.random() * seats.length)];
		const isTaken = caves.GetCave(caveId).monsters[staff][0].state > EnumCaveMonsterSlotState.eEmpty;
		if (this.random() < 0.1) caves.ReplaceStaff(caveId, staff, worker);
		else if (this.random() < 0.3 && isTaken) caves.DelMonster(caveId, staff, 0);
	}

	/**
	 * Sends one monster of each waiting kind to the arena. Sends the first kind twice, like a player who taps too fast.
	 */
	private fillArena(): void {
		const kinds = Object.values(this.town.save.monster.monsterDic).filter(({ freeCount }) => freeCount > 0);
		const ids = kinds.map(({ tid }) => tid);
		for (const id of [...ids.slice(0, 1), ...ids])
			this.town.caves.PutInMonster(id).then((isIn) => isIn && this.town.scene.AddMonster(id));
	}
}
