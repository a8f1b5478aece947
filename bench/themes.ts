import type { Row } from "./Row";

const files = import.meta.glob<() => Row[] | Promise<Row[]>>("./*.bench.ts", { import: "default" });

/** Benchmarks by the name of their theme, for example "town". Each function measures one theme and returns its rows. */
export const themes = new Map(
	Object.entries(files).map(([file, load]) => [file.slice(2, -".bench.ts".length), async () => (await load())()]),
);
