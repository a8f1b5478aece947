import { mkdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { dirname } from "node:path";
import { setTimeout } from "node:timers/promises";

/**
 * Runs `work` as soon as no other process holds the lock file. Otherwise two processes could install the packages or
 * build the assets at the same time.
 */
export async function withLock(file, work) {
	mkdirSync(dirname(file), { recursive: true });
	while (!take(file)) await setTimeout(100);
	try {
		return await work();
	} finally {
		rmSync(file);
	}
}

function take(file) {
	try {
		writeFileSync(file, `${process.pid}`, { flag: "wx" });
		return true;
	} catch (error) {
		if (error.code !== "EEXIST") throw error;
		if (isAbandoned(file)) removeAbandoned(file);
		return false;
	}
}

/**
 * Removes an abandoned lock. Only one process at a time may do this. Otherwise a second process could remove the new lock
 * of the first process.
 */
function removeAbandoned(file) {
	const removal = `${file}.removal`;
	if (!take(removal)) return;
	if (isAbandoned(file)) rmSync(file);
	rmSync(removal);
}

/** Returns whether the process that holds the lock has ended without removing the lock. */
function isAbandoned(file) {
	try {
		const holder = Number(readFileSync(file, "utf8"));
		// A process never waits for its own lock. In a container, an ended process may have had the same id as this process.
		return holder === process.pid || !isRunning(holder);
	} catch {
		return false; // The other process has just removed the lock.
	}
}

function isRunning(process_) {
	try {
		process.kill(process_, 0);
		return true;
	} catch {
		return false;
	}
}
