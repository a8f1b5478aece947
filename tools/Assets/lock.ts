import { mkdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { dirname } from "node:path";
import { setTimeout } from "node:timers/promises";

/** Lets one process at a time do the work: several may serve the game from one folder. */
export async function withLock<T>(file: string, work: () => Promise<T>): Promise<T> {
	mkdirSync(dirname(file), { recursive: true });
	while (!take(file)) await setTimeout(100);
	try {
		return await work();
	} finally {
		rmSync(file);
	}
}

function take(file: string): boolean {
	try {
		writeFileSync(file, `${process.pid}`, { flag: "wx" });
		return true;
	} catch (error) {
		if ((error as NodeJS.ErrnoException).code !== "EEXIST") throw error;
		if (isAbandoned(file)) rmSync(file, { force: true });
		return false;
	}
}

/** Its owner was stopped halfway. */
function isAbandoned(file: string): boolean {
	try {
		return !isRunning(Number(readFileSync(file, "utf8")));
	} catch {
		return false; // he has just given it back
	}
}

function isRunning(process_: number): boolean {
	try {
		process.kill(process_, 0);
		return true;
	} catch {
		return false;
	}
}
