import { existsSync } from "node:fs";
import { BUILT } from "./BundleParts";

/** Without pictures and movements most of the game's tests would fail, each for a reason of its own. */
export default function needBuilt(): void {
	if (existsSync(`${BUILT}/resources/manifest.json`)) return;
	throw new Error("The assets are not built yet. Run `npm run tool tools/assets.ts` first.");
}
