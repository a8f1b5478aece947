import { existsSync, readFileSync } from "node:fs";
import type { Manifest } from "../../src/Engine/Assets/Manifest";
import { EnumAudioUrl } from "../../src/Logics/Defines/EnumAudioUrl";
import { BUILT } from "./BundleParts";
import { placeOf, textFiles } from "./textFiles";

const BUNDLES = ["main_resources", "resources"];

/** Patterns for the names of assets in prefabs and code. The asset's path is `before` plus the name. */
const NAMES = [
	{ pattern: /["'`]((?:Images|Audios|Fonts|Games)\/[\w/]*)/g, before: "" },
	{
		pattern: /["'`]((?:Window|Button|Bar|Toggle|Cell|Mark|Tip|Hud|Guide|Icon|Grade|Word|Cave|Effect)\/\w*)/g,
		before: "Images/UI/",
	},
	{ pattern: /\bpath="((?!(?:Images|Games)\/)\w+\/\w*)/g, before: "Images/UI/" },
	{ pattern: /Play(?:Effect|Music)\("(\w+)"/g, before: "Audios/" },
];

/** Patterns for the names of assets in the JSON tables. The names of pictures can also be inside longer texts. */
const NAMES_IN_TABLES = [
	{ pattern: /((?<=")Images\/[^"]*|Images\/[\w/]*)/g, before: "picture " },
	{ pattern: /"((?:Audios|Fonts|Games)\/[^"]*)"/g, before: "" },
	{ pattern: /"click_sound": *"([^"]+)"/g, before: "Audios/" },
	{ pattern: /"ani_\w+": *"([^"]*)"/g, before: "clip " },
];

/**
 * Throws an error if tables, prefabs or code name an asset that is not built. Run this check after the assets are
 * built.
 */
export default function checkNames(): void {
	const built = builtPaths();
	const missing = findMissing(built);
	for (const [path, place] of missing) console.error(`${place}: there is no built asset "${path}"`);
	if (missing.size > 0)
		throw new Error(`${missing.size} names have no asset. Draw the assets in art/, or correct the names.`);
	console.log("Every picture, sound and clip that the game names is built.");
}

/**
 * Returns the paths of all built assets. Also adds "picture <path>" and "clip <name>", which `NAMES_IN_TABLES` uses.
 * Throws an error if a picture is in both bundles.
 */
function builtPaths(): Set<string> {
	const found = new Set<string>();
	for (const bundle of BUNDLES) {
		const manifest: Manifest = JSON.parse(readFileSync(`${BUILT}/${bundle}/manifest.json`, "utf8"));
		for (const path of Object.keys(manifest.pictures)) {
			if (found.has(path)) throw new Error(`"${path}" is in both bundles. Remove it from one of them.`);
			found.add(path).add(`picture ${path}`);
		}
		const { atlases, clips, skeletons, sounds, fonts } = manifest;
		for (const path of [atlases, clips, skeletons, sounds, fonts].flatMap(Object.keys)) found.add(path);
		for (const path of Object.keys(clips)) found.add(`clip ${path.slice(path.lastIndexOf("/") + 1)}`);
	}
	return found;
}

/**
 * Finds the assets that are used but not built. Returns a map from the path of each asset to a place that uses it, such
 * as "src/main.ts:12".
 */
function findMissing(built: Set<string>): Map<string, string> {
	const missing = new Map<string, string>();
	for (const sound of Object.values(EnumAudioUrl)) {
		if (!built.has(`Audios/${sound}`)) missing.set(`Audios/${sound}`, "EnumAudioUrl");
	}
	for (const file of textFiles(["assets", "src"])) {
		const isTable = file.file.endsWith(".json");
		for (const { pattern, before } of isTable ? NAMES_IN_TABLES : NAMES) {
			for (const { 0: found, 1: name, index } of file.text.matchAll(pattern)) {
				const path = before + name;
				const isContinued = file.text.startsWith("${", index + found.length) || /[_/]$/.test(path);
				const isBeginning = isContinued && !isTable; // True if the code adds the rest of the path, such as a number.
				if (!missing.has(path) && !hasAsset(path, built, isBeginning)) missing.set(path, placeOf(file, index));
			}
		}
	}
	return missing;
}

function hasAsset(path: string, built: Set<string>, isBeginning: boolean): boolean {
	if (built.has(path) || BUNDLES.some((bundle) => existsSync(`assets/${bundle}/${path}.prefab.tsx`))) return true;
	return isBeginning && [...built].some((other) => other.startsWith(path));
}
