import { expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { SimulationServerCore } from "../SimulationServerCore";
import { CreateServerLogics } from "./CreateServerLogics";

test("the server logics are created in the fixed order", () => {
	new HeadlessRun();
	CreateServerLogics();
	const names = [...SimulationServerCore.sServerLogicDic.values()].map((logic) => logic.constructor.name);
	const first = ["Worker", "Global", "Market", "Monster", "Hero"].map((name) => `Server_${name}`);
	expect(names).toEqual([...first, ...names.slice(first.length).sort()]);
});
