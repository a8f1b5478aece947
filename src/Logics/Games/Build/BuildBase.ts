import type { Level } from "@/Logics/Commons/Level";

/** A building that can rise in level. */
export class BuildBase {
	lvInfo!: Level;
	icon = "";
	name = "";

	/** Whoever can gain experience says what follows. */
	AddExp(_exp: number): unknown {
		return undefined;
	}
}
