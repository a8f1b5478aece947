// Serves the game: `npm start`
// Serves the game with a simulated host: `npm start android` (or ios, wechat, pemrick)
// Serves the game as a mini-game without a host: `npm start minigame`
// Serves a page that shows single prefabs and windows: `npm run gallery`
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
await installMissing();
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

/** Builds the assets again if a file in `art/` has changed, or if the fonts need other characters. */
function rebuildIfNeeded() {
	const before = letters;
	letters = shownLetters();
	if (hasArtChanged || letters !== before) rebuildAndReload();
	hasArtChanged = false;
}

/** Builds the assets and then reloads the page. If the build fails, only prints its errors. */
function rebuildAndReload() {
	execFile(process.execPath, ["tools/run.mjs", "tools/assets.ts"], { cwd: root }, (error, _output, messages) => {
		if (error) console.error(messages);
		else server.ws.send({ type: "full-reload" });
	});
}
