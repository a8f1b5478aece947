// Runs a TypeScript tool: `node tools/run.mjs tools/build.ts [arguments]`.
import { installMissing } from "./install.mjs";
import { runTool } from "./runTool.mjs";

await installMissing();
const [file, ...args] = process.argv.slice(2);
await runTool(file.replace(/^\.\//, ""), ...args);
