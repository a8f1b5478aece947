import { ABS_SubMgr } from "./ABS_SubMgr";

/** The monsters on the arena's field. Nobody puts any there yet. */
export class MonsterMgr extends ABS_SubMgr {
	async AddMonster(_tid: number, _count = 1): Promise<void> {}
}
