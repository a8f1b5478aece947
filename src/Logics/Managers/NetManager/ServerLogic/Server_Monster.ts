import type { Item } from "@/Logics/Commons/CommonClass";
import { ABS_ServerLogic } from "./ABS_ServerLogic";

/** The monsters that the caves have bred. As long as they breed none, there is nothing here. */
export class Server_Monster extends ABS_ServerLogic {
	/** Gives the reward; nothing for a monster that isn't on the field. */
	static KillMonster(_monsterTid: number): Item[] {
		return [];
	}
}
