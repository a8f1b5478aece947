import { existsSync, readFileSync } from "node:fs";
import { fileURLToPath } from "node:url";
import type { HtmlTagDescriptor, Plugin, Rolldown } from "vite";
import { defineConfig } from "vitest/config";
import type { Manifest } from "./src/Engine/Assets/Manifest";

const here = (path: string) => fileURLToPath(new URL(path, import.meta.url));

/**
 * Writes the launch configuration into the page. Environment variables can set each value:
 * `LAUNCH_IsOnline=false npm run build`
 */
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

/** Makes the development server load the simulated host on the game's page. Does nothing if the platform is the web. */
const simulateHost: Plugin = {
	name: "simulate-host",
	apply: "serve",
	transformIndexHtml(_page, { path }) {
		const isOnPage = (process.env.LAUNCH_Environment ?? "1") === "1";
		if (isOnPage || path !== "/index.html") return [];

		return [{ tag: "script", attrs: { type: "module", src: "/tools/Hosts/startHostOnPage.ts" }, injectTo: "head" }];
	},
};

/** Returns a tag that makes the browser load a file early, but with low priority. */
function preload(as: string, href: string): HtmlTagDescriptor {
	const attrs = { rel: "preload", as, href, crossorigin: "anonymous", fetchpriority: "low" };
	// Adds the tag at the end of the head, so that a `<base>` tag of the page also applies to `href`.
	return { tag: "link", attrs, injectTo: "head" };
}

/** Pages that always open the launch window. */
const LAUNCH_PAGES = ["/index.html", "/bench/pages/launch.html", "/bench/pages/windows.html"];

/** Makes the browser load the textures and fonts of the launch window at the same time as the code. */
const preloadLaunchFiles: Plugin = {
	name: "preload-launch-files",
	transformIndexHtml(_page, { path }) {
		const folder = here("./.built/main_resources");
		if (!LAUNCH_PAGES.includes(path) || !existsSync(folder)) return [];

		const manifest = readFileSync(`${folder}/manifest.json`, "utf8");
		const { textures, fonts } = JSON.parse(manifest) as Manifest;
		return [
			{
				tag: "script",
				attrs: { type: "application/json", "data-file": "main_resources/manifest.json" },
				children: manifest,
			},
			...textures.map(({ file }) => preload("fetch", `main_resources/${file}`)),
			...Object.values(fonts).map(({ file }) => preload("font", `main_resources/${file}`)),
		];
	},
};

/**
 * Splits the code into few files, because each request takes time. The modules that a file in `src/Packs/` imports stay
 * together.
 */
const codeSplitting: Rolldown.CodeSplittingOptions = {
	includeDependenciesRecursively: false,
	groups: [
		{ name: "launch", tags: ["$initial"], priority: 3 },
		{
			debugName: "packs",
			name: (module, modules) => {
				const importers = modules.getModuleInfo(module)?.importers ?? [];
				return importers.map((one) => /\/src\/Packs\/(\w+)/.exec(one)?.[1]).find(Boolean) ?? null;
			},
			priority: 2,
		},
		{ name: "game", test: /\/src\/(?!Core\/SDK|Gallery|Logics\/GM|Packs)/, priority: 1 },
	],
};

export default defineConfig({
	base: "./", // Allows the built game to run in any folder of a website.
	resolve: { alias: { "@": here("./src"), "@tests": here("./tests") } },
	publicDir: here("./.built"),
	plugins: [fillLaunchConfig, simulateHost, preloadLaunchFiles],
	build: {
		target: ["es2022", "safari15.4"], // Older iPhones cannot read all of ES2022, for example static blocks in classes.
		chunkSizeWarningLimit: 1000, // Size in kB, before compression.
		rolldownOptions: {
			// Without this, the code for older iPhones would call a function for each field of each new object.
			transform: { assumptions: { setPublicClassFields: true } },
			// Classes are registered by their names, so `keepNames` must be on. Modules must run in the order of their imports,
			// so `strictExecutionOrder` must be on.
			output: { keepNames: true, strictExecutionOrder: true, codeSplitting },
		},
	},
	test: {
		chaiConfig: { truncateThreshold: 0 }, // Shows test titles from tables in full length.
		projects: [
			{
				extends: true,
				test: {
					name: "code",
					include: ["{src,tools,art,bench,tests}/**/*.test.{ts,tsx}"],
					exclude: ["tests/page/**"],
					globalSetup: "tools/Assets/needBuilt.ts",
					// Some tests play for hours of game time, and the machine may be busy with other tests.
					testTimeout: 400_000,
					hookTimeout: 400_000,
				},
			},
			{
				extends: true,
				test: {
					name: "page",
					include: ["tests/page/*.test.ts"],
					globalSetup: "tools/Browser/serveGame.ts",
					// Pages are very slow without a graphics card, and while other tests run.
					testTimeout: 300_000,
					expect: { poll: { timeout: 120_000 } },
				},
			},
		],
	},
});
