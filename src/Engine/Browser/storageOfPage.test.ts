/*
 * Checks that storageOfPage falls back to a working storage in memory.
 */
import { afterEach, expect, test, vi } from "vitest";
import { storageOfPage } from "./storageOfPage";

afterEach(() => {
	vi.unstubAllGlobals();
	vi.restoreAllMocks();
});

test("the browser allows no storage: the game keeps its data in memory and logs an error", () => {
	const logError = vi.spyOn(console, "error").mockReturnValue();
	// Calling getItem on null throws, which leads into the catch branch of storageOfPage.
	vi.stubGlobal("localStorage", null);
	const storage = storageOfPage();
	storage.set("gold", "5");
	expect(storage.get("gold")).toBe("5");
	expect(logError).toHaveBeenCalledOnce();
});
