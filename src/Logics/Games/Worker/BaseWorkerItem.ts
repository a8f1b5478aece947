import type { EnumBuild, TBuildingItemRow, TMonsterRow } from "@/Datas/TableConfig";
import type { Item } from "@/Logics/Commons/Item";
import { Level } from "@/Logics/Commons/Level";

/** What a worker produces. Values are worked out when they are read, so they have the bonuses of that moment. */
export abstract class BaseWorkerItem<Row extends TBuildingItemRow | TMonsterRow = TBuildingItemRow | TMonsterRow> {
	/** The level that makes the price. */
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

	/** Gold for one unit. What is written is the factor of the level, for the table's price. */
	get Price(): number {
		return 0;
	}

	set Price(_coefficient: number) {}

	/** What a monster is worth, before the player's own level adds to it. */
	get Gold(): number {
		return 0;
	}

	get Exp(): number {
		return 0;
	}

	/** Units in a batch without any bonus. */
	get defualtCount(): number {
		return 1;
	}

	get Count(): number {
		return 1;
	}

	/** Seconds that a batch takes. */
	abstract get Cd(): number;

	/** Seconds that a customer takes to buy one unit. */
	get BuyTime(): number {
		return 0;
	}

	GetReward(): Item[] {
		return [];
	}

	/** The wish that a buyer gets too; 0: none. */
	RandomEvent(): number {
		return 0;
	}
}
