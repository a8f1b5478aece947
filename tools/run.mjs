// Runs a TypeScript tool: `node tools/run.mjs tools/assets.ts [arguments]`. The module's default export is called with the arguments.
import { installMissing } from "./install.mjs";

installMissing();
const { runnerImport } = await import("vite");
const [file, ...args] = process.argv.slice(2);
const { module } = await runnerImport(`./${file.replace(/^\.\//, "")}`);
await module.default(args);
