/*
 * Replaces the hooks of the managers with recorders that also throw, then drives `Managers`
 * through creation, frames and the stop of a headless run. The recorded calls show the order and
 * the arguments.
 */
import { expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { Managers } from "./Managers";
import { NetData } from "./NetManager/NetData";
import { ServerRunData } from "./NetManager/NetDataStructure";

const HOOKS = ["OnInit", "OnAfterInit", "OnUpdate", "OnDispose"] as const;
const NAMES =
	"NetMgr FlutterMsgMgr FloatingMgr LoginMgr ADMgr ReportMgr SDKReportMgr TimerMgr TaskMgr NoticeMgr GuideMgr";

test("the managers are created once, and their hooks run in order, even after errors", async () => {
	const run = new HeadlessRun();
	const calls: unknown[][] = [];
	for (const name of NAMES.split(" ")) {
		for (const hook of HOOKS) {
			const callHook = (...args: unknown[]) => {
				calls.push([hook, name, ...args]);
				throw new Error("test error: the other managers must still run");
			};
			// Reading the accessor creates the manager. The recorder on the instance hides the
			// class's method, so it is called only if `Create` uses this same instance.
			Object.assign(Managers[name as "NetMgr"], { [hook]: callHook });
		}
	}
	const calledManagers = (hook: string) => calls.filter(([called]) => called === hook).map(([, name]) => name);

	Managers.Create();
	Managers.Create();
	expect(calls.map(([hook]) => hook)).toEqual([...Array(11).fill("OnInit"), ...Array(11).fill("OnAfterInit")]);
	expect(calledManagers("OnInit").join(" ")).toBe(NAMES);

	await run.step();
	await run.step(0.1);
	expect(calls.at(-1)).toEqual(["OnUpdate", "GuideMgr", 0.1, run.clock.now()]);
	// From now on `NetData.TimeStamp` is not 0 and replaces the platform's clock. It rounds down,
	// so 5.5 arrives as 5.
	NetData.RunData = Object.assign(new ServerRunData(), { timeStamp: 5.5 });
	await run.step(0.1);
	expect(calls.at(-1), "the game clock is used after the save data was loaded").toEqual([
		"OnUpdate",
		"GuideMgr",
		0.1,
		5,
	]);

	run.stop();
	expect(calledManagers("OnDispose").join(" ")).toBe(NAMES);
});
