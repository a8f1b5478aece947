/** Items: what the player has, and spoils. */
export const [DIAMOND, GOLD, POWER, AD_CARD, FAME, BADGES] = [1, 2, 3, 4, 5, 6];
export const [SCALE, DROP, CLAW] = [1001, 1002, 1003];

/** Buildings. `CAVE` is the first one. */
export const [GATE, TAVERN, ALCHEMIST, SMITHY, CLINIC, STATUE] = [0, 1, 2, 3, 6, 9];
export const [MARKET, POST, CAVE, ARENA, TRADER] = [10, 11, 12, 16, 17];
