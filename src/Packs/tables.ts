/** Files of all tables in one module, because the game needs all tables when it starts. */
export const files = import.meta.glob("/assets/jsons/*.json", { eager: true });
