/*
 * Fails with the paths of the model and control files whose class `RegisterModels` leaves
 * unregistered.
 */
import { expect, test } from "vitest";
import { Get } from "@/Core/MVVM/MVCS/MVCS";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { RegisterModels } from "./RegisterModels";

const FILES = import.meta.glob<Record<string, new () => object>>(
	["./Model/M_*.ts", "./Control/C_*.ts", "!./**/*.test.ts"],
	{ eager: true },
);

test("all models and controls are registered", () => {
	new HeadlessRun();
	RegisterModels();
	const missing = Object.entries(FILES).filter(([file, module]) => {
		// `./Model/M_Task.ts` becomes `M_Task`, so each file must export a class of its own name.
		const name = file.slice(file.lastIndexOf("/") + 1, -3);
		return !Get(module[name]);
	});
	expect(missing.map(([file]) => file)).toEqual([]);
});
