/*
 * Checks that the storage never loses a text it cannot read and that failed writes leave old
 * values alone. Texts are put directly into the storage of the run to imitate damaged data, and
 * `set` is replaced to imitate a full device.
 */
import { expect, test } from "vitest";
import { HeadlessRun } from "@/Engine/Headless/HeadlessRun";
import { BFW_LocalStorage, UNREADABLE_SUFFIX } from "./BFW_LocalStorage";

test("a stored text that is not JSON: returns the default value, and copies the text before replacing it", () => {
	const run = new HeadlessRun();
	const storage = new BFW_LocalStorage();
	run.storage.set("qz_1_hero", '{"heroes":[1,2');
	expect(storage.SyncLoad("qz_1_hero", { heroes: [] })).toEqual({ heroes: [] });
	storage.SyncSave("qz_1_hero", { heroes: [3] });
	// The first copy is already taken by another text, so "broken again" goes to the suffix with
	// 2. Its repetition finds the same text there and adds nothing, and "and again" gets 3.
	for (const text of ["broken again", "broken again", "and again"]) {
		run.storage.set("qz_1_hero", text);
		storage.SyncLoad("qz_1_hero");
	}
	const copies = run.storage.keys().filter((key) => key.includes(UNREADABLE_SUFFIX));
	expect(copies.map((key) => run.storage.get(key))).toEqual(['{"heroes":[1,2', "broken again", "and again"]);
});

test("a full device: saving returns false and the old value stays", () => {
	const run = new HeadlessRun();
	const storage = new BFW_LocalStorage();
	storage.SyncSave(5, { gold: 1 });
	run.storage.set = () => {
		throw new Error("the quota has been exceeded");
	};
	expect(storage.SyncSave(5, { gold: 2 })).toBe(false);
	expect(storage.SyncLoad("5")).toEqual({ gold: 1 });
});

test("a full device: an unreadable text is not replaced before it has been copied", () => {
	const run = new HeadlessRun();
	const storage = new BFW_LocalStorage();
	run.storage.set("qz_1_hero", "{broken");
	const { set } = run.storage;
	// Only copies fail here. The value itself could be written, so the false below comes from the
	// missing copy.
	run.storage.set = (key, text) => {
		if (key.endsWith(UNREADABLE_SUFFIX)) throw new Error("the quota has been exceeded");
		set.call(run.storage, key, text);
	};
	storage.SyncLoad("qz_1_hero");
	expect(storage.SyncSave("qz_1_hero", { heroes: [] })).toBe(false);
	run.storage.set = set;
	// The save first repeats the copy, which now succeeds, and only then replaces the text.
	expect(storage.SyncSave("qz_1_hero", { heroes: [] })).toBe(true);
	expect(run.storage.get(`qz_1_hero${UNREADABLE_SUFFIX}`)).toBe("{broken");
});

test("`Delete` accepts nested lists and ignores numbers; saving under an empty key does nothing", () => {
	const run = new HeadlessRun();
	const storage = new BFW_LocalStorage();
	for (const key of ["a", "b", "3"]) storage.SyncSave(key, key);
	storage.SyncSave("", 1);
	storage.Delete(["a", ["b", 3]]);
	// "b" is reached through the inner list. The number 3 does not match the stored key "3".
	expect(run.storage.keys()).toEqual(["3"]);
});
