import { afterEach, expect, test, vi } from "vitest";
import { storageOfPage } from "./storageOfPage";

afterEach(() => {
	vi.unstubAllGlobals();
	vi.restoreAllMocks();
});

test("a page that may not store anything can be played all the same", () => {
	const complain = vi.spyOn(console, "error").mockReturnValue();
	vi.stubGlobal("localStorage", null);
	const storage = storageOfPage();
	storage.set("gold", "5");
	expect(storage.get("gold")).toBe("5");
	expect(complain).toHaveBeenCalledOnce();
});
