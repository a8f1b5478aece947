/** What can go wrong with one call of a host. */
export type Trouble =
	/** No answer ever comes. */
	| "silent"
	/** The answer comes after many seconds. */
	| "late"
	/** The same answer comes again. */
	| "twice"
	/** The answer cannot be read. */
	| "garbled"
	/** The host says no, or tells of an error. */
	| "refuses"
	/** The call itself fails. */
	| "throws"
	/** This host has no such call. */
	| "missing";

export type Troubles = Partial<Record<string, Trouble>>;

export const SOON = 50;
export const LATE = 20_000;
