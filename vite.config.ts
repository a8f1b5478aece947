import { readFileSync } from "node:fs";
import { fileURLToPath } from "node:url";
import type { Plugin } from "vite";
import { defineConfig } from "vitest/config";

const here = (path: string) => fileURLToPath(new URL(path, import.meta.url));

/** Fills the launch configuration in the page. Any value can be given from outside: `LAUNCH_IsOnline=false npm run build`. */
const fillLaunchConfig: Plugin = {
	name: "fill-launch-config",
	transformIndexHtml: (page) =>
		page.replace(/\$(\w+)\$/g, (unfilled, key) => process.env[`LAUNCH_${key}`] ?? ownValues()[key] ?? unfilled),
};

function ownValues(): Record<string, string> {
	const { version } = JSON.parse(readFileSync(here("./package.json"), "utf8"));
	const now = new Date().toISOString().split(/\D/).slice(0, 6).join(".");
	return { AppVersion: version, BuildTime: now };
}

export default defineConfig({
	resolve: { alias: { "@": here("./src") } },
	publicDir: here("./.built"),
	plugins: [fillLaunchConfig],
	build: {
		target: "es2022",
		// Classes are registered by name, and modules that two bundles share must still load in the order of their imports.
		rolldownOptions: { output: { keepNames: true, strictExecutionOrder: true } },
	},
	test: {
		projects: [
			{
				extends: true,
				test: {
					name: "code",
					include: ["{src,tools,art,bench,tests}/**/*.test.{ts,tsx}"],
					exclude: ["tests/page/**"],
				},
			},
			{
				extends: true,
				test: {
					name: "page",
					include: ["tests/page/*.test.ts"],
					globalSetup: "tools/Browser/serveGame.ts",
					testTimeout: 60_000,
				},
			},
		],
	},
});
