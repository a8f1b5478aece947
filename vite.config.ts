import { fileURLToPath } from "node:url";
import { defineConfig } from "vitest/config";

const here = (path: string) => fileURLToPath(new URL(path, import.meta.url));

export default defineConfig({
	resolve: { alias: { "@": here("./src") } },
	publicDir: here("./.built"),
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
