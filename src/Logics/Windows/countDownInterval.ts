/** Time between two updates of a countdown on the screen, in milliseconds. */
export const COUNT_DOWN_INTERVAL_MS = 500;
