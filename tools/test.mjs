// Runs all checks for `npm test`, and prints their results.
import { spawn } from "node:child_process";
import { once } from "node:events";
import { installMissing, root } from "./install.mjs";

/**
 * The checks write into pipes and can't see a terminal themselves, so this tells them whether to
 * use colours.
 */
const colours = process.stdout.isTTY ? { FORCE_COLOR: "1" } : { NO_COLOR: "1" };

await installMissing();
const assets = run("tools/run.mjs", "tools/assets.ts");
/**
 * The checks run side by side, except the two that wait for the assets. Those two also run if the
 * asset build fails, because `run` reports a failure as a result.
 */
const checks = {
	assets,
	types: run("node_modules/typescript/bin/tsc"),
	"format and lint": run("node_modules/@biomejs/biome/bin/biome", "check", "--error-on-warnings"),
	imports: run("tools/run.mjs", "tools/Check/main.ts"),
	"generated files": run("tools/run.mjs", "tools/bindings.ts", "--check"),
	"names of assets": assets.then(() => run("tools/run.mjs", "tools/Assets/names.ts")),
	tests: assets.then(() => run("node_modules/vitest/vitest.mjs", "run")),
};

// Results appear in the listed order, whichever check ends first.
for (const [name, running] of Object.entries(checks)) {
	const { passed, seconds, output } = await running;
	console.log(`${passed ? "✓" : "✗"} ${name} (${seconds.toFixed(1)} s)`);
	if (!passed || name === "tests") console.log(output);
	// Setting the exit code, instead of exiting, lets the remaining checks report too.
	if (!passed) process.exitCode = 1;
}

async function run(...command) {
	const start = performance.now();
	const child = spawn(process.execPath, command, { cwd: root, env: { ...process.env, ...colours } });
	let output = "";
	for (const stream of [child.stdout, child.stderr]) {
		stream.setEncoding("utf8").on("data", (text) => {
			output += text;
		});
	}
	// Unlike "exit", "close" comes after both streams have ended, so the output is complete. A
	// child ended by a signal has the status null and counts as failed.
	const [status] = await once(child, "close");
	return { passed: status === 0, seconds: (performance.now() - start) / 1000, output };
}
