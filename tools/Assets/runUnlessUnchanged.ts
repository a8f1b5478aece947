import { existsSync, mkdirSync, readFileSync } from "node:fs";
import { areBuilt, type BundleParts } from "./BundleParts";
import { writeWhole } from "./writeWhole";

const FOLDER = ".cache/steps";

/**
 * Runs a build step and saves the result. Returns the saved result if the key is the same as last time and the built
 * files still exist.
 */
export async function runUnlessUnchanged(
	step: string,
	key: string,
	build: () => Promise<BundleParts>,
): Promise<BundleParts> {
	const file = `${FOLDER}/${step}.json`;
	if (existsSync(file)) {
		const last: { key: string; parts: BundleParts } = JSON.parse(readFileSync(file, "utf8"));
		if (last.key === key && areBuilt(last.parts)) return last.parts;
	}
	const started = performance.now();
	const parts = await build();
	console.log(`${step} built in ${((performance.now() - started) / 1000).toFixed(1)} s`);
	mkdirSync(FOLDER, { recursive: true });
	writeWhole(file, JSON.stringify({ key, parts }));
	return parts;
}
