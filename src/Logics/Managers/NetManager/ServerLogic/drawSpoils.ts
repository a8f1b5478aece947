import type { Bounds } from "@/Datas/TableConfig";
import { Util_Random } from "@/Utils/Util_Random";

interface Draw {
	/** Spoils, each once. */
	candidates: readonly number[];
	kinds: number;
	/** Of each kind. */
	count: Bounds;
}

/** What somebody wants of the market: different spoils, and so many of each. */
export function drawSpoils({ candidates, kinds, count: [min, max] }: Draw): { itemId: number; needCount: number }[] {
	const chosen = Util_Random.ShuffleInPlace(candidates).slice(0, kinds);
	return chosen.map((itemId) => ({ itemId, needCount: Util_Random.RangeInt(min, max, true) }));
}
