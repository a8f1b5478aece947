import { root } from "./install.mjs";

/**
 * Calls the default export of a TypeScript file, such as "tools/build.ts", with the arguments. The packages must be
 * installed.
 */
export async function runTool(file, ...args) {
	const { runnerImport } = await import("vite");
	// The runner closes as soon as its entry module has loaded. Because of the `await`, the entry module only finishes
	// loading when the tool is done.
	const code = `import tool from "/${file}"; await tool(${JSON.stringify(args)});`;
	const entry = {
		name: "entry",
		resolveId: (id) => (id === "entry" ? "\0entry" : null),
		load: (id) => (id === "\0entry" ? code : null),
	};
	await runnerImport("entry", { root, plugins: [entry], resolve: { alias: { "@": `${root}src` } } });
}
