/** States of a hero or monster. */
export enum EnumRoleFSMState {
	eNone = 0,
	eInit = 1,
	eIdle = 2,
	eEnterResort = 3,
	eLeaveResort = 4,
	eTravelToBuilding = 5,
	eTravelToMonsterArena = 6,
	eReadyEnterBuilding = 7,
	eEnterBuilding = 8,
	eLineUp = 9,
	/** Walking about the arena. */
	eWalk = 10,
	eGoToBattle = 11,
	eReadyBattle = 12,
	eStopBattle = 13,
	eBattle = 14,
	eDie = 15,
}
