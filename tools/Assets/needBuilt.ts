import { existsSync } from "node:fs";
import { BUILT } from "./BundleParts";

/** Throws an error if the assets are not built. Most tests of the game need them. */
export default function needBuilt(): void {
	if (existsSync(`${BUILT}/resources/manifest.json`)) return;
	throw new Error("The assets are not built yet. Run `npm run tool tools/assets.ts` first.");
}
