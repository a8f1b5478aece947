import { fileURLToPath } from "node:url";
import { defineConfig } from "vitest/config";

const here = (path: string) => fileURLToPath(new URL(path, import.meta.url));

export default defineConfig({
	resolve: { alias: { "@": here("./src") } },
	publicDir: here("./.built"),
	build: {
		target: "es2022",
		rolldownOptions: { output: { keepNames: true, strictExecutionOrder: true } },
	},
	test: { include: ["{src,tools,art,tests}/**/*.test.{ts,tsx}"] },
});
