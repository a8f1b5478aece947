/** State of a tile in a path search. Each state has its own colour. */
export enum EnumGridState {
	Null = 0,
	Begin = 1,
	End = 2,
	/** Tile from which the search can continue. */
	Open = 3,
	/** Tile that the search has already visited. */
	Close = 4,
	Path = 5,
	Obstacles = 6,
}
