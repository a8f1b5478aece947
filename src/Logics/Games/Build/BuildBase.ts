import type { Level } from "@/Logics/Commons/Level";

/** Base class of buildings that have a level. */
export class BuildBase {
	lvInfo!: Level;
	icon = "";
	name = "";

	/** Does nothing here. Buildings that can gain experience override this method. */
	AddExp(_exp: number): unknown {
		return undefined;
	}
}
