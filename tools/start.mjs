// `npm start` serves the game, `npm run gallery` any prefab alone. What you change shows in the browser at once.
// `npm start android` (or ios, wechat, pemrick, minigame) runs it on that platform, with a simulated host.
import { execFile } from "node:child_process";
import { existsSync } from "node:fs";
import { sep } from "node:path";
import { installMissing, root } from "./install.mjs";
import { choosePlatform, PLATFORM_NAMES } from "./platforms.mjs";
import { runTool } from "./runTool.mjs";

const [name] = process.argv.slice(2);
const page = choosePlatform(name) ? undefined : name;
if (page && !existsSync(`${root}${page}.html`)) {
	console.error(`There is no platform "${name}", only ${PLATFORM_NAMES.join(", ")}.`);
	process.exit(1);
}
installMissing();
await runTool("tools/assets.ts");
const { createServer, runnerImport } = await import("vite");
const server = await createServer({ root });
await server.listen();

console.log(`\n  灯火镇  ${server.resolvedUrls.local[0]}${page ? `${page}.html` : ""}\n`);

const { shownLetters } = (await runnerImport("/tools/Assets/Fonts/shownCharacters.ts", { root })).module;
let letters = shownLetters();
let isDrawn = false;
let soon;
server.watcher.on("all", (_event, file) => {
	isDrawn ||= file.startsWith(`${root}art${sep}`);
	clearTimeout(soon);
	soon = setTimeout(keepUp, 100);
});

/** Pictures follow the art, and fonts have only the letters that stand in the game's texts. */
function keepUp() {
	const before = letters;
	letters = shownLetters();
	if (isDrawn || letters !== before) redraw();
	isDrawn = false;
}

/** In a process of its own: a broken drawing can end the one that draws it. */
function redraw() {
	execFile(process.execPath, ["tools/run.mjs", "tools/assets.ts"], { cwd: root }, (error, _output, messages) => {
		if (error) console.error(messages);
		else server.ws.send({ type: "full-reload" });
	});
}
