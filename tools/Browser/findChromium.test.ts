/*
 * Checks where `findChromium` looks for a browser and what it does when there is none. Each test
 * gets a new temporary folder as its whole PATH and puts fake programs into it. Browsers installed
 * on the machine therefore can't change the result.
 */
import { mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { findChromium } from "./findChromium";

/** Fake `apt-get` program. Installs a fake `chromium`, but only after `apt-get update`. */
const APT_GET = `#!/bin/sh
case "$*" in
	*update) : > "\${0%/*}/lists" ;;
	*install*chromium) [ -f "\${0%/*}/lists" ] && /bin/cp "$0" "\${0%/*}/chromium" ;;
esac`;

let folder: string;

beforeEach(() => {
	folder = mkdtempSync(join(tmpdir(), "path-"));
	vi.stubEnv("PATH", folder);
	vi.stubEnv("CHROMIUM", "");
	vi.spyOn(console, "log").mockReturnValue();
});

afterEach(() => {
	vi.unstubAllEnvs();
	vi.restoreAllMocks();
	rmSync(folder, { recursive: true });
});

function program(name: string, text = ""): string {
	const file = join(folder, name);
	// `findChromium` skips files without the execute permission, so the mode matters even for an
	// empty file.
	writeFileSync(file, text, { mode: 0o755 });
	return file;
}

test("a browser in CHROMIUM is used before a browser on the PATH", () => {
	const found = program("google-chrome");
	expect(findChromium()).toBe(found);
	vi.stubEnv("CHROMIUM", "/my/own");
	expect(findChromium()).toBe("/my/own");
});

test("without a browser: root installs Chromium, other users get an error that says what to do", () => {
	program("apt-get", APT_GET);
	const user = vi.spyOn(process as { getuid(): number }, "getuid").mockReturnValue(1000);
	expect(findChromium).toThrow("apt-get install chromium");
	// As root, the fake `update` creates `lists`, and the fake `install` then copies the script to
	// `chromium`, which the second search finds.
	user.mockReturnValue(0);
	expect(findChromium()).toBe(join(folder, "chromium"));
});
