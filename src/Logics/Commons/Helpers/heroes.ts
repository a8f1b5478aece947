/** The heroes that one search offers. */
export const SelectHeroTotalCount = 6;

/** The most that may be taken of them. */
export const SelectHeroLimitCount = 3;
