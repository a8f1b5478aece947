import { fork } from "node:child_process";
import { once } from "node:events";
import { availableParallelism } from "node:os";
import type { BundleParts } from "./BundleParts";

/** Runs a build step in a separate process, so that several steps can run at the same time. */
export function runStep(step: string, ...args: unknown[]): Promise<BundleParts> {
	// `UV_THREADPOOL_SIZE` is the number of threads that compress the textures.
	const env = { ...process.env, UV_THREADPOOL_SIZE: `${availableParallelism()}` };
	const worker = fork("tools/run.mjs", ["tools/Assets/runStep.ts", step], { serialization: "advanced", env });
	worker.send(args);
	return new Promise((resolve, reject) => {
		worker.once("message", (parts) => resolve(parts as BundleParts));
		worker.once("exit", (code) =>
			reject(new Error(`${step} failed with exit code ${code}. The reason is in the messages above.`)),
		);
	});
}

/** Runs the build step in the process that `runStep` has started, and sends the result back. */
export default async function serve([step]: string[]): Promise<void> {
	const [args] = await once(process, "message");
	const { default: build } = await import(`./${step}/build.ts`);
	process.send?.(await build(...args), () => process.exit());
}
