import type { Row } from "./Row";

const files = import.meta.glob<() => Row[] | Promise<Row[]>>("./*.bench.ts", { import: "default" });

/** Functions that measure a theme, by the theme's name, such as "town". */
export const themes = new Map(
	Object.entries(files).map(([file, load]) => [file.slice(2, -".bench.ts".length), async () => (await load())()]),
);
