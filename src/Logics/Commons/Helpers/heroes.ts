/** Number of heroes that one search finds. */
export const SelectHeroTotalCount = 6;

/** Largest number of heroes that the player can invite after one search. */
export const SelectHeroLimitCount = 3;
