import { spawnSync } from "node:child_process";
import { existsSync, readFileSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { withLock } from "./lock.mjs";

/** Path of the repository's folder, with a separator at its end. */
export const root = fileURLToPath(new URL("..", import.meta.url));

/** Installs all packages if some are missing or have another version. Ends the process if the installation fails. */
export async function installMissing() {
	if (isComplete()) return;

	console.log("Installing packages ...");
	// Two installations at the same time would delete each other's files.
	await withLock(`${root}.cache/packages.lock`, async () => {
		if (!isComplete()) install();
	});
}

function install() {
	const { status } = spawnSync("npm", ["ci", "--no-audit", "--no-fund"], {
		cwd: root,
		stdio: "inherit",
		shell: process.platform === "win32",
	});
	if (status === 0) return;

	console.error("The packages could not be installed. Is the npm registry reachable? Try 'npm ci' by hand.");
	process.exit(1);
}

/** Returns whether all required packages are installed in the versions of the lock file. */
function isComplete() {
	const installed = `${root}node_modules/.package-lock.json`;
	if (!existsSync(installed)) return false;

	const wanted = JSON.parse(readFileSync(`${root}package-lock.json`, "utf8")).packages;
	const found = JSON.parse(readFileSync(installed, "utf8")).packages;
	return Object.entries(wanted).every(
		([path, { version, optional }]) => !path || optional || found[path]?.version === version,
	);
}
