import { seeded } from "@/Engine/Headless/seeded";
import type { Town } from "../Town";

/** Keeps the stores filled, and now and then throws goods away or changes a worker, whoever is buying just then. */
export class Owner {
	private readonly random = seeded(7);

	constructor(private readonly town: Town) {}

	/** Waits for nothing: neither does a player. */
	act(): void {
		const { save, stores } = this.town;
		const places = Object.entries(save.buildStore.stores).flatMap(([id, { staffs }]) =>
			staffs.map((worker, staff) => ({ storeId: Number(id), staff, worker: worker as number })),
		);
		for (const { storeId, staff } of places) stores.AddCargo(storeId, staff, false);

		const { storeId, staff, worker } = places[Math.floor(this.random() * places.length)];
		if (this.random() < 0.3) stores.ReplaceStaff(storeId, staff, worker);
		else if (stores.FindCargoInAppointPosition(storeId, staff, 0)) stores.DelCargo(storeId, staff, 0);
	}
}
