/** All tables: the game starts with every one of them. */
export const files = import.meta.glob("/assets/jsons/*.json", { eager: true });
