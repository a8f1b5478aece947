/** What holds for one run of the game; never saved. */
export class ServerRunData {
	/** The game clock, with fractions. */
	timeStamp = 0;
	/** Monsters on the arena's field. */
	curMonsterCount = 0;
	buffDic: Record<number, Run_Buff> = {};
	/** All spoils in the market's grids, by item. */
	spoilsDic: Record<number, number> = {};
}

export class Run_Buff {
	buffId = 0;
	buffEndTimeStamp = 0;
}
