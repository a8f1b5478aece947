/*
 * Drives `ChangeProgress` with fake steps that write their calls to the shared list `calls`, so
 * that the order of leave, update and enter can be compared as text. The steps register when their
 * classes are defined, in a static map that `OnDispose` would replace, so a test that calls it
 * would leave later tests without steps. `beforeEach` renews the engine, the `match` and the list.
 */
import { beforeEach, expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { BFW_GameProgressMatch } from "./BFW_GameProgressMatch";
import type { IGameProgress } from "./IGameProgress";

let run: HeadlessRun;
let match: BFW_GameProgressMatch;
let calls: string[] = [];

abstract class Step implements IGameProgress {
	OnEnter(lastKey?: number): Promise<void> | void {
		calls.push(`enter ${this.constructor.name} from ${lastKey}`);
	}
	OnUpdate(): void {
		calls.push(`update ${this.constructor.name}`);
	}
	OnLeave(): Promise<void> | void {
		calls.push(`leave ${this.constructor.name}`);
	}
}

@BFW_GameProgressMatch.RegisterGameProgress(0)
class First extends Step {}

@BFW_GameProgressMatch.RegisterGameProgress(1)
class Slow extends Step {
	/**
	 * Takes longer than one step of 0.1 but less than two, so the test can look at the match while
	 * the leave is still running.
	 */
	override OnLeave(): Promise<void> {
		super.OnLeave();
		return run.engine.waits.wait(0.15);
	}
}

@BFW_GameProgressMatch.RegisterGameProgress(2)
class Faulty extends Step {
	override async OnEnter(): Promise<void> {
		throw new Error("no start");
	}
}

beforeEach(() => {
	run = new HeadlessRun();
	match = new BFW_GameProgressMatch();
	match.OnInit();
	calls = [];
});

test("a step stays the current step, and is updated, until its `OnLeave` has finished", async () => {
	match.ChangeProgress(0);
	expect(match.IsCurGameProgress(0), "the step must not change before `ChangeProgress` returns").toBe(false);
	await run.step();
	match.ChangeProgress(1);
	await run.step();
	// Key 1 is already current and key 7 is not registered, so both calls return before any
	// `OnLeave`.
	match.ChangeProgress(1);
	match.ChangeProgress(7);
	match.ChangeProgress(0);
	await run.step(0.1);
	match.OnUpdate(0.1);
	expect(match.IsCurGameProgress(1)).toBe(true);
	await run.step(0.1);
	match.OnUpdate(0.1);
	expect(calls).toEqual([
		`enter ${First.name} from undefined`,
		`leave ${First.name}`,
		`enter ${Slow.name} from 0`,
		`leave ${Slow.name}`,
		`update ${Slow.name}`,
		`enter ${First.name} from 1`,
		`update ${First.name}`,
	]);
});

test("a step fails: its name is logged and passed to the failure function", async () => {
	match.RegisterFailureFunc((step) => calls.push(`${step} has failed`));
	match.ChangeProgress(2);
	await run.step();
	// The key changes to 2 before `OnEnter` is awaited, so the failure is blamed on the entered
	// step.
	expect(calls).toEqual([`${Faulty.name} has failed`]);
	expect(run.console.texts("error")).toEqual([`[Engine] the start-up step ${Faulty.name} failed: no start`]);
});
