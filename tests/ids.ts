/** Item ids: first the player's money and similar items, then spoils. */
export const [DIAMOND, GOLD, POWER, AD_CARD, FAME, BADGES] = [1, 2, 3, 4, 5, 6];
export const [SCALE, DROP, CLAW] = [1001, 1002, 1003];

/** Building ids. `CAVE` is the first of several caves. */
export const [GATE, TAVERN, ALCHEMIST, SMITHY, CLINIC, STATUE] = [0, 1, 2, 3, 6, 9];
export const [MARKET, POST, CAVE, ARENA, TRADER] = [10, 11, 12, 16, 17];

/** Id of a worker who catches monsters in `CAVE`. */
export const CATCHER = 129;
