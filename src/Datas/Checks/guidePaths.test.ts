import { expect, test } from "vitest";
import { content } from "@/content";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { Prefab } from "@/Engine/Prefab/Prefab";
import { TableTool, TGuideNode } from "../TableConfig";
import { tablesFromDisk } from "../tablesFromDisk";

/**
 * Finds the window and the node in a path such as "Canvas/[UIRoot]/[eFirstUI]/WinMarket/frame/list". Leaves out list
 * rows and seats, because the game creates them only when the window opens.
 */
const PATH = /^Canvas\/\[UIRoot\]\/\[\w+\]\/(\w+)\/(.+?)(?:\/(?:content\/|seat_).+)?$/;

test("every node path of the guide leads to a node in its window", async () => {
	const { engine } = new HeadlessRun({}, content);
	await TableTool.InitTable(tablesFromDisk);
	const missing: string[] = [];
	for (const { node_path } of TGuideNode.Select((row) => row.node_path !== "")) {
		const [, window, path] = PATH.exec(node_path) ?? [];
		const loaded = await engine.assets.bundle("resources")?.load(`Windows/${window}`, Prefab);
		if (!loaded?.asset?.instantiate().find(path)) missing.push(node_path);
	}
	expect(missing).toEqual([]);
});
