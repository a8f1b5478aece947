/*
 * Builds the game's pictures, fonts and sounds and describes them in one manifest per bundle. The
 * three steps run side by side, and each returns its parts sorted by bundle. The parts are then
 * merged and written, and files that the new manifest doesn't name are deleted.
 */
import { mkdirSync, readdirSync, rmSync, writeFileSync } from "node:fs";
import type { Manifest } from "../src/Engine/Assets/Manifest";
import { BUILT, type BundleParts, filesOf } from "./Assets/BundleParts";
import { shownCharacters, shownLetters } from "./Assets/Fonts/shownCharacters";
import { fingerprint } from "./Assets/fingerprint";
import { runStep } from "./Assets/runStep";
import { runUnlessUnchanged } from "./Assets/runUnlessUnchanged";
import { withLock } from "./lock.mjs";

/**
 * Writes the pictures, fonts and sounds to `.built/`, with a manifest for each bundle. Skips pictures, fonts or sounds
 * if their sources have not changed.
 */
export default function buildAssets(): Promise<void> {
	// The lock covers the steps, the writing and the deleting, since two builds at once would work
	// on the same folders.
	return withLock(".cache/assets.lock", async () => {
		const characters = shownCharacters();
		// The fonts also depend on the letters that the game shows, so a new letter in a text
		// rebuilds them even if no font source has changed.
		const steps = await Promise.all([
			runUnlessUnchanged("Pictures", fingerprint("art", "tools/Assets/Pictures"), () => runStep("Pictures")),
			runUnlessUnchanged("Fonts", shownLetters(characters) + fingerprint("tools/Assets/Fonts"), () =>
				runStep("Fonts", characters),
			),
			runUnlessUnchanged("Sounds", fingerprint("art/Sounds", "tools/Assets/Sounds"), () => runStep("Sounds")),
		]);
		// A bundle may get parts from several steps. The set makes sure that it is written once.
		for (const bundle of new Set(steps.flatMap(Object.keys))) writeBundle(bundle, steps);
	});
}

function writeBundle(bundle: string, steps: BundleParts[]): void {
	const manifest: Manifest = {
		textures: [],
		pictures: {},
		atlases: {},
		clips: {},
		skeletons: {},
		sounds: {},
		fonts: {},
	};
	// Merges whole fields: if two steps gave the same field for a bundle, the later one would
	// replace the earlier one. A step without parts for this bundle adds nothing, and the empty
	// defaults above remain.
	for (const parts of steps) Object.assign(manifest, parts[bundle]);
	const folder = `${BUILT}/${bundle}`;
	mkdirSync(folder, { recursive: true });
	writeFileSync(`${folder}/manifest.json`, JSON.stringify(manifest));
	removeOld(folder, new Set(filesOf(manifest)));
}

/**
 * Looks at the files one level down, in folders such as those for each kind of asset. Files
 * directly in the bundle's folder, such as manifest.json, are skipped and stay.
 */
function removeOld(folder: string, files: Set<string>): void {
	for (const kind of readdirSync(folder, { withFileTypes: true })) {
		if (!kind.isDirectory()) continue;
		for (const name of readdirSync(`${folder}/${kind.name}`)) {
			if (!files.has(`${kind.name}/${name}`)) rmSync(`${folder}/${kind.name}/${name}`);
		}
	}
}
