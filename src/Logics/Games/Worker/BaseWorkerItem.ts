import type { EnumBuild, TBuildingItemRow, TMonsterRow } from "@/Datas/TableConfig";
import type { Item } from "@/Logics/Commons/Item";
import { Level } from "@/Logics/Commons/Level";

/**
 * Product of a worker: goods or monsters. Each value is calculated when it is read, with the bonuses of that moment.
 */
export abstract class BaseWorkerItem<Row extends TBuildingItemRow | TMonsterRow = TBuildingItemRow | TMonsterRow> {
	/** Level of the product. The price depends on this level. */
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

	/**
	 * Gold for one unit. The setter does not take a price: it takes the factor by which the table's price is multiplied.
	 */
	get Price(): number {
		return 0;
	}

	set Price(_coefficient: number) {}

	/** Gold for a defeated monster, without the bonus for the player's level. */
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

	/** Draws at random whether the buyer gets another wish. Returns the id of the wish, or 0 for no wish. */
	RandomEvent(): number {
		return 0;
	}
}
