/*
 * Checks the start, update and end of registered models and controls on a headless engine. Hooks
 * of the test classes write to one shared log, and the tests advance the engine in steps and
 * compare that log. The registry of classes is static, so stopping the engine after each test is
 * what empties it for the next.
 */
import { afterEach, beforeEach, expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { MVCS } from "../QKL_MVVM";

let run: HeadlessRun;
let calls: string[];

beforeEach(() => {
	run = new HeadlessRun();
	calls = [];
});

afterEach(() => run.stop());

/**
 * Empties the log, so each check sees only the calls since the previous one.
 */
const takeCalls = () => calls.splice(0);

/** Registers two models and two controls. The classes are new in each test. */
function register() {
	@MVCS.Register
	class M_Quick extends MVCS.M {
		override async OnInitData() {
			calls.push("quick model");
		}
	}
	@MVCS.Register
	class C_Slow extends MVCS.C {
		model?: M_Quick;
		override OnObtainMVCS() {
			this.model = MVCS.Get(M_Quick);
		}
		override async OnInitData() {
			calls.push("slow control");
			await run.engine.waits.wait(0.1);
		}
		override OnRegister() {
			calls.push("slow control is ready");
		}
		override OnUpdate() {
			// The container catches this error and goes on to `C_Quick`, which is registered later
			// and still logs its update.
			throw new Error("no update");
		}
	}
	@MVCS.Register
	class C_Quick extends MVCS.C {
		override OnRegister() {
			calls.push("quick control is ready");
		}
		override OnUpdate(dt: number) {
			calls.push(`update ${dt}`);
		}
		override OnLateUpdate() {
			calls.push("late update");
		}
		override OnUnRegister() {
			calls.push("end");
		}
	}
	// Registered after both controls, yet initialised before them.
	@MVCS.Register
	class M_Slow extends MVCS.M {
		override async OnInitData() {
			calls.push("slow model");
			await run.engine.waits.wait(0.1);
			calls.push("slow model is ready");
		}
	}
	return { M_Quick, C_Slow, C_Quick, M_Slow };
}

test("models are initialised before controls; `OnUpdate` begins when all of them are ready", async () => {
	const { M_Quick, C_Slow } = register();
	expect(MVCS.Get(C_Slow).model).toBeUndefined();
	// Not awaited: `Create` runs up to its first await, so both models have already begun when the
	// log is checked.
	MVCS.Create();
	expect(takeCalls()).toEqual(["quick model", "slow model"]);
	await run.step(0.1);
	expect(takeCalls()).toEqual(["slow model is ready", "slow control", "quick control is ready"]);
	expect(MVCS.Get(C_Slow).model).toBe(MVCS.Get(M_Quick));
	await run.step(0.1);
	expect(takeCalls()).toEqual(["slow control is ready", "update 0.1", "late update"]);
	run.engine.scene.change({ width: 750, height: 1334 });
	await run.step(0.2);
	expect(takeCalls()).toEqual(["update 0.2", "late update"]);
	run.stop();
	expect(takeCalls()).toEqual(["end"]);
	expect(MVCS.Get(M_Quick)).toBeUndefined();
});

test("a class registered after `Create` is initialised in the next frame, and its error is logged", async () => {
	// Must finish first. A class registered while `Create` is pending would miss its queue and get
	// no timer.
	await MVCS.Create();
	@MVCS.Register
	class C_Late extends MVCS.C {
		override OnObtainMVCS() {
			calls.push("late control");
		}
		override async OnInitData() {
			throw new Error("no data");
		}
	}
	expect(takeCalls()).toEqual([]);
	await run.step();
	expect(takeCalls()).toEqual(["late control"]);
	expect(MVCS.Get(C_Late)).toBeInstanceOf(C_Late);
	expect(run.console.texts("error")).toEqual([expect.stringContaining("no data")]);
});

test("a model fails: `Create` rejects and no control starts", async () => {
	register();
	@MVCS.Register
	class M_Faulty extends MVCS.M {
		override async OnInitData() {
			throw new Error(M_Faulty.name);
		}
	}
	await expect(MVCS.Create()).rejects.toThrow(M_Faulty.name);
	// Outlasts the slow model's wait of 0.1. The failure does not stop that model, but the
	// controls are never reached.
	await run.run(0.2);
	expect(takeCalls()).toEqual(["quick model", "slow model", "slow model is ready"]);
});
