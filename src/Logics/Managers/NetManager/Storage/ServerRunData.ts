/** Data that is only valid while the game runs. Never saved. */
export class ServerRunData {
	/** Time of the game clock, in milliseconds with fractions. */
	timeStamp = 0;
	/** Number of monsters on the arena's field. */
	curMonsterCount = 0;
	buffDic: Record<number, Run_Buff> = {};
	/** Number of units of each kind of spoils in the market, by item id. */
	spoilsDic: Record<number, number> = {};
}

export class Run_Buff {
	buffId = 0;
	buffEndTimeStamp = 0;
}
