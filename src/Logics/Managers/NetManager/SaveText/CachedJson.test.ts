/*
 * Puts one section through a chain of changes and compares the kept text with a fresh
 * `JSON.stringify` after each.
 */
import { expect, test } from "vitest";
import { CachedJson } from "./CachedJson";

test("after any change, the text equals JSON.stringify, and the change is reported", () => {
	const hero = { uid: 1, wishes: [{ tid: 5, done: false }] as unknown[] };
	const heroes: Record<string, unknown> = { 1: hero, 2: { uid: 2, wishes: [] } };
	const section: Record<string, unknown> = { heroes, grids: [{ count: 1 }, { count: 2 }], isStart: false };
	// The order matters, because each change builds on the data left by those before it. The
	// second empty change runs while `uid` is NaN, which must not be reported as a change.
	const changes = [
		() => {},
		() => hero.wishes.push({ tid: 6, done: true }),
		() => hero.wishes.splice(0, 1),
		() => Object.assign(hero, { uid: Number.NaN, gone: undefined }),
		() => {},
		() => Object.assign(hero, { uid: null, gone: {} }),
		() => Object.assign(hero, { gone: [[]] }),
		() => Object.assign(hero, { gone: [{}] }),
		() => Object.assign(heroes, { 3: { uid: 3 }, '"灯"': { uid: 4 }, none: undefined }),
		() => delete heroes[1],
		() => Object.assign(heroes, { 1: hero, 2: 5 }),
		() => Object.assign(section, { grids: Object.assign([{ count: 1 }], { 3: 7 }), isStart: true }),
		() => Object.assign(section, { grids: [], heroes: {} }),
		() => Object.assign(section, { heroes: 0 }),
	];
	// One instance must serve all changes, since a new one would have no old entries to reuse or
	// correct.
	const text = new CachedJson();
	for (const change of changes) {
		const before = text.text;
		change();
		const hasChanged = text.update(section);
		expect(text.text).toBe(JSON.stringify(section));
		expect(hasChanged).toBe(text.text !== before);
	}
});
