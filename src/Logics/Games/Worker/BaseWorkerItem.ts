import type { EnumBuild, TBuildingItemRow, TMonsterRow } from "@/Datas/TableConfig";
import type { Item } from "@/Logics/Commons/Item";
import { Level } from "@/Logics/Commons/Level";

/** Product of a worker: goods or monsters. */
export abstract class BaseWorkerItem<Row extends TBuildingItemRow | TMonsterRow = TBuildingItemRow | TMonsterRow> {
	/** Level of the product: the level of the worker's skill plus bonus levels from building skills. */
	readonly lv = new Level(1);

	constructor(
		readonly config: Row,
		readonly buildId: EnumBuild,
	) {}

	get id(): number {
		return this.config.id;
	}

	get Icon(): string {
		return this.config.icon;
	}

	get quality(): number {
		return this.config.quality;
	}

	/** Price of one unit, in gold. 0 for monsters. The setter takes a factor for the value in the table, not a price. */
	get Price(): number {
		return 0;
	}

	set Price(_coefficient: number) {}

	/** Gold for a defeated monster, without the factor for the player's level. 0 for goods. */
	get Gold(): number {
		return 0;
	}

	get Exp(): number {
		return 0;
	}

	/** Number of units in a batch, without bonuses. */
	get defualtCount(): number {
		return 1;
	}

	get Count(): number {
		return 1;
	}

	/** Production time of a batch, in seconds. */
	abstract get Cd(): number;

	/** Time that a customer needs to buy one unit, in seconds. */
	get BuyTime(): number {
		return 0;
	}

	GetReward(): Item[] {
		return [];
	}

	/** Returns the wish that the buyer gets by chance (key of `THeroTargetEvent`). Returns 0 for no wish. */
	RandomEvent(): number {
		return 0;
	}
}
