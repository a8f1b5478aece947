/*
 * Searches the PATH for known browser names unless the environment already names a browser. If
 * root finds none and `apt-get` exists, the code installs one and searches again. That second
 * search decides between a result and the error, because the exit status of `apt-get` is not read.
 */
import { spawnSync } from "node:child_process";
import { accessSync, constants } from "node:fs";
import { delimiter, join } from "node:path";

const NAMES = ["chromium", "chromium-browser", "google-chrome", "google-chrome-stable"];

/**
 * Returns the path of the browser. The environment variable CHROMIUM can choose the browser. If no browser is found,
 * installs Chromium or throws an error.
 */
export function findChromium(): string {
	const found = process.env.CHROMIUM || findOnPath(NAMES);
	if (found) return found;

	// `getuid` does not exist on Windows, hence the optional call.
	if (process.getuid?.() === 0 && findOnPath(["apt-get"])) installWithApt();
	const installed = findOnPath(NAMES);
	if (installed) return installed;

	throw new Error(
		"The page tests need Chromium or Chrome. Install one (on Debian: apt-get install chromium), or name its program in the environment variable CHROMIUM.",
	);
}

function findOnPath(names: string[]): string | undefined {
	const folders = process.env.PATH?.split(delimiter) ?? [];
	// Names count before folders: `chromium` in the last folder wins over `google-chrome` in the
	// first.
	return names.flatMap((name) => folders.map((folder) => join(folder, name))).find(isProgram);
}

function isProgram(file: string): boolean {
	try {
		accessSync(file, constants.X_OK);
		return true;
	} catch {
		return false;
	}
}

function installWithApt(): void {
	console.log("Installing Chromium ...");
	// Keeps package scripts from stopping the run with a question.
	const env = { ...process.env, DEBIAN_FRONTEND: "noninteractive" };
	for (const command of [["update"], ["install", "--yes", "--no-install-recommends", "chromium"]]) {
		spawnSync("apt-get", ["--quiet", "-o", "DPkg::Lock::Timeout=300", ...command], { env, stdio: "inherit" });
	}
}
