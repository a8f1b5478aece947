/** Faults that a host can have in one call. */
export type Trouble =
	/** The host never answers. */
	| "silent"
	/** The host answers after many seconds. */
	| "late"
	/** The host sends a second answer. */
	| "twice"
	/** The answer can't be read. */
	| "garbled"
	/** The host refuses the request or reports an error. */
	| "refuses"
	/** The call throws an error. */
	| "throws"
	/** The host has no such call. */
	| "missing";

export type Troubles = Partial<Record<string, Trouble>>;

/** Normal time until an answer, in milliseconds. */
export const SOON = 50;
/** Time until an answer that is "late", in milliseconds. */
export const LATE = 20_000;
