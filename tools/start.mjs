// `npm start` serves the game. `npm run gallery` serves a page for developers that shows single prefabs and windows.
// `npm start android` (or ios, wechat, pemrick) runs the game with a simulated host of that platform.
// `npm start minigame` runs the game as a mini-game without a host.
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
let hasArtChanged = false;
let rebuildTimer;
server.watcher.on("all", (_event, file) => {
	hasArtChanged ||= file.startsWith(`${root}art${sep}`);
	clearTimeout(rebuildTimer);
	rebuildTimer = setTimeout(rebuildIfNeeded, 100);
});

/**
 * Builds the assets again if a file in `art/` has changed, or if the game's texts use other characters than before.
 * Otherwise new characters would be missing in the fonts.
 */
function rebuildIfNeeded() {
	const before = letters;
	letters = shownLetters();
	if (hasArtChanged || letters !== before) rebuildAndReload();
	hasArtChanged = false;
}

/**
 * Builds the assets in a separate process and then reloads the page. If the build fails, prints its errors and does not
 * reload.
 */
function rebuildAndReload() {
	execFile(process.execPath, ["tools/run.mjs", "tools/assets.ts"], { cwd: root }, (error, _output, messages) => {
		if (error) console.error(messages);
		else server.ws.send({ type: "full-reload" });
	});
}
