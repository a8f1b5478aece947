interface Claim {
	isComplete: boolean;
	isGet: boolean;
}

/**
 * Compares two rewards for sorting. Rewards that can be claimed come first, then rewards that are still to be earned,
 * then claimed rewards.
 */
export function claimableFirst(a: Claim, b: Claim): number {
	return Number(a.isGet) - Number(b.isGet) || Number(b.isComplete) - Number(a.isComplete);
}
