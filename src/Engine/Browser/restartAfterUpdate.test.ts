/*
 * Reports a failed import to a fake page whose script is "./old.js", and counts the restarts for
 * different answers of the server.
 */
import { afterEach, expect, test, vi } from "vitest";
import { restartAfterUpdate } from "./restartAfterUpdate";

afterEach(() => vi.unstubAllGlobals());

const page = (script: string) => new Response(`<script type="module" src="${script}"></script>`);

test.each([
	{ why: "the server has a new version of the page: the game restarts", answer: page("./new.js"), restarts: 1 },
	{ why: "the server has the same version of the page: the game goes on", answer: page("./old.js"), restarts: 0 },
	{ why: "the server answers with an error: the game goes on", answer: new Response("", { status: 502 }), restarts: 0 },
	{ why: "the connection is lost: the game goes on", answer: new TypeError("Failed to fetch"), restarts: 0 },
])("code cannot be loaded, and $why", async ({ answer, restarts }) => {
	// The listener is registered on a separate target for each case, so the event does not reach
	// listeners of earlier cases.
	const events = new EventTarget();
	vi.stubGlobal("addEventListener", events.addEventListener.bind(events));
	vi.stubGlobal("location", { href: "http://town/" });
	vi.stubGlobal("document", { querySelector: () => ({ getAttribute: () => "./old.js" }) });
	vi.stubGlobal("fetch", async () => {
		if (answer instanceof Error) throw answer;
		return answer;
	});
	const restart = vi.fn();
	restartAfterUpdate(restart);
	events.dispatchEvent(new Event("vite:preloadError"));
	// dispatchEvent does not wait for the async listener. Without this pause, the restarts would
	// be counted before the answer has been read.
	await new Promise(setImmediate);
	expect(restart).toHaveBeenCalledTimes(restarts);
});
