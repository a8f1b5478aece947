interface Claim {
	isComplete: boolean;
	isGet: boolean;
}

/** Compares two rewards for sorting. The order is: ready to be claimed, not earned yet, already claimed. */
export function claimableFirst(a: Claim, b: Claim): number {
	return Number(a.isGet) - Number(b.isGet) || Number(b.isComplete) - Number(a.isComplete);
}
