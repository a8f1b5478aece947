import { onPage } from "./onPage";
import type { Row } from "./Row";

export default async function measureSprites(): Promise<Row[]> {
	const { bare, engine } = await onPage("bench/pages/sprites.html", (page) => page.evaluate(() => window.sprites));
	const what = "10,000 moving sprites through nodes and components";
	return [{ what, figure: engine, unit: "ms", peer: { name: "bare PixiJS", figure: bare }, atMost: 1.3 }];
}
