import { expect, test, vi } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { BFW } from "./BFW";

test("the managers are there at once, have their turns in order, and end with the game", async () => {
	const run = new HeadlessRun();
	const names =
		"AudioMgr UIMgr LocalStorageMgr EventMgr LoadMgr NodePoolMgr HttpMgr SocketMgr GameProgressMatchMgr Debug";
	const slots = () => names.split(" ").map((name) => BFW[name as "UIMgr"]);
	BFW.Create();
	const managers = slots();
	expect(managers).not.toContain(undefined);
	BFW.Create();
	expect(slots()).toEqual(managers);

	const calls: string[] = [];
	for (const manager of managers) {
		for (const hook of ["OnUpdate", "OnLateUpdate", "OnDispose"] as const) {
			if (!manager[hook]) continue;
			vi.spyOn(manager, hook).mockImplementation(() => {
				calls.push(`${hook} ${manager.constructor.name}`);
				throw new Error("must not keep the others from their turn");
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
