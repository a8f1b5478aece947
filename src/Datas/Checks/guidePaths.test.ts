import { expect, test } from "vitest";
import { content } from "@/content";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { Prefab } from "@/Engine/Prefab/Prefab";
import { TableTool, TGuideNode } from "../TableConfig";
import { tablesFromDisk } from "../tablesFromDisk";

/**
 * Finds the window and the node in a path such as "Canvas/[UIRoot]/[eFirstUI]/WinMarket/frame/list/view/content/row_3".
 * List rows and seats are cut off, because these nodes exist only while the window is open.
 */
const PATH = /^Canvas\/\[UIRoot\]\/\[\w+\]\/(\w+)\/(.+?)(?:\/(?:content\/|seat_).+)?$/;

test("the guide finds its nodes in the windows", async () => {
	const { engine } = new HeadlessRun({}, content);
	await TableTool.InitTable(tablesFromDisk);
	const lost: string[] = [];
	for (const { node_path } of TGuideNode.Select((row) => row.node_path !== "")) {
		const [, window, path] = PATH.exec(node_path) ?? [];
		const loaded = await engine.assets.bundle("resources")?.load(`Windows/${window}`, Prefab);
		if (!loaded?.asset?.instantiate().find(path)) lost.push(node_path);
	}
	expect(lost).toEqual([]);
});
