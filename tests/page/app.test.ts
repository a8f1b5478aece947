import { build } from "vite";
import { expect, inject, test } from "vitest";
import { openPage } from "../../tools/Browser/openPage";
import { RETURNING, storedTexts } from "../storedTexts";

const LAUNCH = { Environment: "3", Platform: "2", IsOnline: "true" };

test("the built game runs in a host app: the player enters the town, and the end of the page is reported", async () => {
	const [{ page, close }, host] = await Promise.all([
		openPage(inject("game"), storedTexts(RETURNING)),
		simulatedHost(),
	]);
	const heard: string[] = [];
	page.on("console", (message) => heard.push(message.text()));
	await page.addInitScript(`Object.defineProperty(window, "LaunchConfig", { value: ${JSON.stringify(LAUNCH)} });`);
	await page.addInitScript(host);
	await page.reload();
	await expect.poll(() => heard).toContain('AndroidReport上报游戏流程：{"initid":6,"initname":"进入主场景"}');

	// Simulates the end of the page. After a real end, the page could no longer send messages to this test.
	await page.evaluate(() => dispatchEvent(new Event("pagehide")));
	await expect.poll(() => heard).toContainEqual(expect.stringContaining("AndroidReport上报用户登出"));
	await close();
});

/** Builds the simulated host app, and returns it as a script that can run before the page's own scripts. */
async function simulatedHost(): Promise<string> {
	const lib = { entry: "tools/Hosts/startHostOnPage.ts", formats: ["iife" as const], name: "host" };
	const [{ output }] = (await build({
		logLevel: "error",
		publicDir: false,
		build: { write: false, lib, rolldownOptions: { output: { codeSplitting: false } } },
	})) as { output: { code: string }[] }[];
	return output[0].code;
}
