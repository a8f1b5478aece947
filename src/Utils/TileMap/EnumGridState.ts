/** How a tile is painted. */
export enum EnumGridState {
	Null = 0,
	Begin = 1,
	End = 2,
	/** The search may go on from here. */
	Open = 3,
	/** The search has been here. */
	Close = 4,
	Path = 5,
	Obstacles = 6,
}
