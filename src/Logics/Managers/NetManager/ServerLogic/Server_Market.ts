import type { Item } from "@/Logics/Commons/CommonClass";
import { ABS_ServerLogic } from "./ABS_ServerLogic";

/** The spoils that heroes sell. As long as it has no grids, it takes none and pays nothing. */
export class Server_Market extends ABS_ServerLogic {
	/** Gives the gold that was paid. */
	static AddSpoils(_spoilsTid: number, _count: number): Item[] {
		return [];
	}
}
