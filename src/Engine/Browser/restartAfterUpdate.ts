/**
 * Restarts the game if a file with code cannot be loaded because a new version of the game was published. The server may
 * have deleted the files of the old version. Without a restart, windows that were not open before would never open.
 */
export function restartAfterUpdate(restart: () => void): void {
	// Vite emits this event when an import has failed.
	addEventListener("vite:preloadError", async () => {
		if (await isUpdated()) restart();
	});
}

/** Returns whether the server now has another version of the page. Returns false if the server does not answer. */
async function isUpdated(): Promise<boolean> {
	const script = document.querySelector("script[src]")?.getAttribute("src") ?? "";
	try {
		const answer = await fetch(location.href, { cache: "no-store" });
		return answer.ok && !(await answer.text()).includes(script);
	} catch {
		return false;
	}
}
