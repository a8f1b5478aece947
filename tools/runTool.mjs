import { root } from "./install.mjs";

/** Runs a TypeScript tool, such as "tools/build.ts", with the arguments. */
export async function runTool(file, ...args) {
	const { runnerImport } = await import("vite");
	// The `await` keeps the runner open until the tool is done.
	const code = `import tool from "/${file}"; await tool(${JSON.stringify(args)});`;
	const entry = {
		name: "entry",
		resolveId: (id) => (id === "entry" ? "\0entry" : null),
		load: (id) => (id === "\0entry" ? code : null),
	};
	await runnerImport("entry", { root, plugins: [entry], resolve: { alias: { "@": `${root}src` } } });
}
