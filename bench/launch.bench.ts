import { onPage } from "./onPage";
import type { Row } from "./Row";

const OPENINGS = 9;

export default async function measureLaunch(): Promise<Row[]> {
	const empty = await timeToOpen("bench/pages/empty.html");
	const launch = await timeToOpen("bench/pages/launch.html");
	const peer = { name: "empty PixiJS page", figure: empty };
	return [
		{ what: "From opening the page to the launch window", figure: launch, unit: "ms", peer, atMost: 1.6 },
		{ what: "Code before the launch window, compressed", figure: await codeSize(), unit: "KB", atMost: 300 },
	];
}

/** The median of several openings. */
function timeToOpen(file: string): Promise<number> {
	return onPage(file, async (page) => {
		const times: number[] = [];
		while (times.length < OPENINGS) {
			await page.reload();
			times.push(await page.evaluate(() => window.opened));
		}
		return times.sort((a, b) => a - b)[OPENINGS >> 1];
	});
}

function codeSize(): Promise<number> {
	return onPage("bench/pages/launch.html", (page) =>
		page.evaluate(async () => {
			await window.opened;
			let bytes = 0;
			for (const file of window.loadedCode) {
				const code = (await fetch(file)).body as ReadableStream<BufferSource>;
				const compressed = new Response(code.pipeThrough(new CompressionStream("gzip")));
				bytes += (await compressed.arrayBuffer()).byteLength;
			}
			return bytes / 1024;
		}),
	);
}
