/** All tables in one file, because the game needs all tables when it starts. */
export const files = import.meta.glob("/assets/jsons/*.json", { eager: true });
