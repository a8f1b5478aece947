import type { Bounds } from "@/Datas/TableConfig";
import { Util_Random } from "@/Utils/Util_Random";

interface Draw {
	/** Ids of the spoils to choose from, without duplicates. */
	candidates: readonly number[];
	kinds: number;
	/** Smallest and largest number of units of each kind. */
	count: Bounds;
}

/** Chooses the spoils that a trader or a carriage needs. The kinds and their numbers are random. */
export function drawSpoils({ candidates, kinds, count: [min, max] }: Draw): { itemId: number; needCount: number }[] {
	const chosen = Util_Random.ShuffleInPlace(candidates).slice(0, kinds);
	return chosen.map((itemId) => ({ itemId, needCount: Util_Random.RangeInt(min, max, true) }));
}
