// `npm start` serves the game, `npm run gallery` any prefab alone. What you change shows in the browser at once.
import { execFile } from "node:child_process";
import { sep } from "node:path";
import { installMissing, root } from "./install.mjs";
import { runTool } from "./runTool.mjs";

installMissing();
await runTool("tools/assets.ts");
const { createServer } = await import("vite");
const server = await createServer({ root });
await server.listen();

const [page] = process.argv.slice(2);
console.log(`\n  灯火镇  ${server.resolvedUrls.local[0]}${page ? `${page}.html` : ""}\n`);

let soon;
server.watcher.on("all", (_event, file) => {
	if (!file.startsWith(`${root}art${sep}`)) return;

	clearTimeout(soon);
	soon = setTimeout(redraw, 100);
});

/** In a process of its own: a broken drawing can end the one that draws it. */
function redraw() {
	execFile(process.execPath, ["tools/run.mjs", "tools/assets.ts"], { cwd: root }, (error, _output, messages) => {
		if (error) console.error(messages);
		else server.ws.send({ type: "full-reload" });
	});
}
