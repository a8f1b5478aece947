interface Claim {
	isComplete: boolean;
	isGet: boolean;
}

/** Sorts a list of rewards: what can be claimed now, what is still to be earned, what has been claimed. */
export function claimableFirst(a: Claim, b: Claim): number {
	return Number(a.isGet) - Number(b.isGet) || Number(b.isComplete) - Number(a.isComplete);
}
