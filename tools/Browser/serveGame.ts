import { execFile } from "node:child_process";
import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { promisify } from "node:util";
import { type Plugin, preview } from "vite";
import type { TestProject } from "vitest/node";
import { findChromium } from "./findChromium";

declare module "vitest" {
	interface ProvidedContext {
		/** Address of the built game. */
		game: string;
	}
}

/** Builds the game, and serves it to the page tests. Requests wait until the build is finished. */
export default async function serveGame(project: TestProject) {
	process.env.CHROMIUM = findChromium();
	const folder = mkdtempSync(join(tmpdir(), "lantern-town-"));
	const env = { ...process.env, NODE_ENV: "production" };
	const building = promisify(execFile)(process.execPath, ["tools/run.mjs", "tools/build.ts", folder], { env });
	const server = await preview({
		build: { outDir: folder },
		preview: { port: 0 },
		plugins: [waitingFor(building)],
	});
	project.provide("game", server.resolvedUrls?.local[0] ?? "");
	return async () => {
		building.child.kill(); // The build may still be running if no test has waited for it.
		await server.close();
		rmSync(folder, { recursive: true, force: true });
	};
}

function waitingFor(building: Promise<unknown>): Plugin {
	// Without this `catch`, a failed build would end the test run before a page test can report the error.
	building.catch(() => {});
	return {
		name: "waiting-for-the-build",
		configurePreviewServer: ({ middlewares }) => {
			middlewares.use((_request, _answer, next) => building.then(() => next(), next));
		},
	};
}
