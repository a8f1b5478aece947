/*
 * Creates the framework on a headless engine and checks which managers exist and in which order
 * their hooks run. Each hook is replaced by a spy that records its call and then throws, so the
 * recorded list also shows that an error in one manager does not hold up the next.
 */
import { expect, test, vi } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { BFW } from "./BFW";

test("`Create` makes all managers immediately; they are called in a fixed order until the game stops", async () => {
	const run = new HeadlessRun();
	const names =
		"AudioMgr UIMgr LocalStorageMgr EventMgr LoadMgr NodePoolMgr HttpMgr SocketMgr GameProgressMatchMgr Debug";
	const currentManagers = () => names.split(" ").map((name) => BFW[name as "UIMgr"]);
	// There is deliberately no `await` here: the body of `Create` contains none, so it has run to
	// its end when the call returns.
	BFW.Create();
	const managers = currentManagers();
	expect(managers).not.toContain(undefined);
	BFW.Create();
	expect(currentManagers()).toEqual(managers);

	const calls: string[] = [];
	for (const manager of managers) {
		for (const hook of ["OnUpdate", "OnLateUpdate", "OnDispose"] as const) {
			// Not every manager has every hook, and a spy needs an existing method.
			if (!manager[hook]) continue;
			vi.spyOn(manager, hook).mockImplementation(() => {
				calls.push(`${hook} ${manager.constructor.name}`);
				throw new Error("this error must not stop the other managers");
			});
		}
	}
	await run.step();
	run.stop();
	expect(calls).toEqual([
		"OnUpdate BFW_Audio",
		"OnUpdate BFW_UI",
		"OnUpdate BFW_GameProgressMatch",
		"OnLateUpdate BFW_Audio",
		"OnLateUpdate BFW_UI",
		"OnLateUpdate BFW_GameProgressMatch",
		"OnDispose BFW_Audio",
		"OnDispose BFW_UI",
		"OnDispose BFW_Event",
		"OnDispose BFW_Load",
		"OnDispose BFW_MultipleNodePool",
		"OnDispose BFW_Socket",
		"OnDispose BFW_GameProgressMatch",
	]);
});
