/*
 * Checks that touching the page outside the text field ends the typing and delivers the text at
 * once, using a fake field and an event target in place of the page.
 */
import { afterEach, expect, test, vi } from "vitest";
import { InputMode } from "../Platform/TextInput";
import { BrowserKeyboard } from "./BrowserKeyboard";
import type { WorldOnPage } from "./WorldOnPage";

afterEach(() => vi.unstubAllGlobals());

test("typing ends when a finger touches a button, before the finger is lifted", async () => {
	const page = new EventTarget();
	const field = { style: {}, value: "", focus() {}, remove() {}, onblur() {}, blur: () => field.onblur() };
	vi.stubGlobal("document", { createElement: () => field, body: { append() {} } });
	// The methods need their event target as `this`, hence the binding.
	vi.stubGlobal("addEventListener", page.addEventListener.bind(page));
	vi.stubGlobal("removeEventListener", page.removeEventListener.bind(page));

	const world = { boxOnPage: (box: object) => box } as WorldOnPage;
	const box = { x: 0, y: 0, width: 100, height: 40 };
	const typed = new BrowserKeyboard(world).edit({ text: "", mode: InputMode.any, maxLength: 9, box });
	field.value = "500";
	page.dispatchEvent(new Event("pointerdown"));
	// If the touch had not already resolved `typed`, the plain string would win the race.
	expect(await Promise.race([typed, "still typing"])).toBe("500");
});
