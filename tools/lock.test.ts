/*
 * Checks how `withLock` gets past a lock file that already exists. Each test puts a lock into a
 * fresh temporary folder, and the result of the work shows when it ran. The abandoned locks hold a
 * process id that counts as ended.
 */
import { mkdtempSync, rmSync, symlinkSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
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
	// The timer outlasts the first attempt, so `withLock` has to wait and try again.
	setTimeout(() => rmSync(lock), 50);
	expect(await withLock(lock, work)).toBe("done");
});

test.each([
	{ holder: 999999999, why: "a process that has ended" },
	{ holder: process.pid, why: "an ended process that had the same id as this process" },
])("a lock of $why is removed, and the work starts", async ({ holder }) => {
	const lock = join(folder, "lock");
	writeFileSync(lock, `${holder}`);
	expect(await withLock(lock, work)).toBe("done");
});

test("another process replaces an abandoned lock first: the work starts after the other process has finished", async () => {
	const lock = join(folder, "lock");
	writeFileSync(lock, "999999999");
	let isOtherWorking = true;
	// Called after this process has read the abandoned lock, and before it can remove the lock.
	vi.spyOn(process, "kill").mockImplementationOnce(() => {
		writeFileSync(lock, `${process.ppid}`);
		setTimeout(() => {
			isOtherWorking = false;
			rmSync(lock);
		}, 300);
		// The error makes the first holder look ended. The mock works only once, so the second
		// check asks about the parent process, which is running, and its new lock stays.
		throw new Error("The process has ended.");
	});
	expect(await withLock(lock, async () => isOtherWorking)).toBe(false);
});
