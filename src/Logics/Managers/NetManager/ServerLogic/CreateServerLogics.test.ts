/*
 * Checks that `CreateServerLogics` creates each server logic that has a `Server_*.ts` file in this
 * folder, so a new file that is not added to the list there makes the test fail.
 */
import { expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { SimulationServerCore } from "../SimulationServerCore";
import { CreateServerLogics } from "./CreateServerLogics";

const FILES = Object.keys(import.meta.glob(["./Server_*.ts", "!./*.test.ts"]));

test("all server logics are created, in the fixed order", () => {
	new HeadlessRun();
	CreateServerLogics();
	const names = [...SimulationServerCore.sServerLogicDic.values()].map((logic) => logic.constructor.name);
	const first = ["Worker", "Global", "Market", "Monster", "Hero"].map((name) => `Server_${name}`);
	// Turns a path into a class name: "./Server_Ad.ts" becomes "Server_Ad".
	const others = FILES.map((file) => file.slice(2, -3)).filter((name) => !first.includes(name));
	expect(names).toEqual([...first, ...others.sort()]);
});
