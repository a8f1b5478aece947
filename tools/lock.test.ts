import { mkdtempSync, rmSync, symlinkSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterEach, beforeEach, expect, test } from "vitest";
import { withLock } from "./lock.mjs";

let folder: string;

beforeEach(() => {
	folder = mkdtempSync(join(tmpdir(), "lock-"));
});

afterEach(() => rmSync(folder, { recursive: true }));

const work = async () => "done";

test("a lock that is removed while it is read: the work starts after a short wait", async () => {
	const lock = join(folder, "lock");
	// Reading a link without a target fails, like reading a lock that was just removed.
	symlinkSync("nowhere", lock);
	setTimeout(() => rmSync(lock), 50);
	expect(await withLock(lock, work)).toBe("done");
});

test("a lock of a process that has ended is removed, and the work starts", async () => {
	const lock = join(folder, "lock");
	writeFileSync(lock, "999999999");
	expect(await withLock(lock, work)).toBe("done");
});
