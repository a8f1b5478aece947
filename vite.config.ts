import { existsSync, readFileSync } from "node:fs";
import { fileURLToPath } from "node:url";
import type { HtmlTagDescriptor, Plugin, Rolldown } from "vite";
import { defineConfig } from "vitest/config";
import type { Manifest } from "./src/Engine/Assets/Manifest";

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

/** While the game is worked on, a simulated host stands for a platform that isn't here. */
const simulateHost: Plugin = {
	name: "simulate-host",
	apply: "serve",
	transformIndexHtml(_page, { path }) {
		const isOnPage = (process.env.LAUNCH_Environment ?? "1") === "1";
		if (isOnPage || path !== "/index.html") return [];

		return [{ tag: "script", attrs: { type: "module", src: "/tools/Hosts/onPage.ts" }, injectTo: "head" }];
	},
};

/** The code that the page itself asks for is more urgent. */
function preload(as: string, href: string): HtmlTagDescriptor {
	const attrs = { rel: "preload", as, href, crossorigin: "anonymous", fetchpriority: "low" };
	return { tag: "link", attrs, injectTo: "head" }; // behind the page's own base address, where it has one
}

/** Those that open the launch window. */
const LAUNCH_PAGES = ["/index.html", "/bench/pages/launch.html", "/bench/pages/windows.html"];

/** The launch window's files come together with the code; a server that sends one after the other begins with the code. */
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
 * Few files, because a distant server takes its time for each: the start up to the launch window, each of `src/Packs/`, and
 * the game's code. The rest, such as a rare window's prefab, keeps a file of its own.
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
	base: "./", // the built game runs in any folder of a site
	resolve: { alias: { "@": here("./src"), "@tests": here("./tests") } },
	publicDir: here("./.built"),
	plugins: [fillLaunchConfig, simulateHost, preloadLaunchFiles],
	build: {
		target: "es2022",
		chunkSizeWarningLimit: 1000, // before compression
		// Classes are registered by name, and modules that two bundles share must still load in the order of their imports.
		rolldownOptions: { output: { keepNames: true, strictExecutionOrder: true, codeSplitting } },
	},
	test: {
		projects: [
			{
				extends: true,
				test: {
					name: "code",
					include: ["{src,tools,art,bench,tests}/**/*.test.{ts,tsx}"],
					exclude: ["tests/page/**"],
					globalSetup: "tools/Assets/needBuilt.ts",
					// A test's first town loads the whole game, and some play for weeks, on a machine that may be busy with all the others.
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
					// Without a graphics card, and beside all other tests, a page can take minutes for what a phone does in seconds.
					testTimeout: 300_000,
					expect: { poll: { timeout: 120_000 } },
				},
			},
		],
	},
});
