/*
 * Tests the import rules in two ways. The first test adds one piece of code to a tiny made-up
 * source tree and passes it to `findProblems` in memory. The second writes files to a temporary
 * folder, lints them with the real Biome program and compares the files that have errors. It takes
 * Biome and its configuration from the working directory, so the tests must start in the root of
 * the repository.
 */
import { spawnSync } from "node:child_process";
import { cpSync, mkdirSync, mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { dirname, join } from "node:path";
import { expect, test } from "vitest";
import { findProblems } from "./main";

const TOWN = {
	"src/Engine/Node.ts": "export class Node {}",
	"src/Core/BFW.ts": "export const BFW = {};",
	"src/Logics/Defines/Kind.ts": "export enum Kind { eStore }",
	"src/Logics/Base.ts": "export class Base {}",
	"src/Logics/Hero.ts": "export class Hero {}",
};

// Each row holds a path, the code of that file, and a part of the expected message, or null if the
// code is allowed.
test.each([
	["src/Engine/Node.ts", 'import { BFW } from "../Core/BFW";', "is in a higher layer"],
	["src/Core/BFW.ts", 'import type { Hero } from "@/Logics/Hero";', "load it with import()"],
	["src/Core/BFW.ts", 'const load = () => import("@/Logics/Hero");', null],
	["src/Core/BFW.ts", 'import { Node } from "@/Engine/Node";', null],
	["src/Engine/Node.ts", 'const load = () => import("@/Core/BFW");', "is in a higher layer"],
	["src/Logics/Defines/Kind.ts", 'export { Hero } from "../Hero";', "is in a higher layer"],
	["src/main.ts", 'import "@/Logics/Hero";', "load it with import()"],
	["src/Logics/Hero.ts", 'import { GOLD } from "@tests/ids";', "is in a higher layer"],
	["src/Core/BFW.test.ts", 'import "@/Logics/Hero";', null],
	["src/Logics/Shop.ts", 'import { Hero } from "./Hero"; const heroes = [Hero];', "Use it inside a function"],
	[
		"src/Logics/Shop.ts",
		'import { Hero } from "./Hero"; class Shop { static first = new Hero(); }',
		"inside a function",
	],
	["src/Logics/Shop.ts", 'import { Hero } from "./Hero"; @Hero class Shop {}', "Use it inside a function"],
	["src/Logics/Shop.ts", 'import { Hero } from "./Hero"; class Shop extends mix(Hero) {}', "Use it inside a function"],
	["src/Logics/Shop.ts", 'import { Hero } from "./Hero"; class Shop { Hero = new Hero(); m() { Hero; } }', null],
	["src/Logics/Shop.ts", 'import { Hero } from "./Hero"; const heroes = new Map<Hero, { Hero: 1 }>();', null],
	["src/Logics/Shop.ts", 'import { Kind } from "./Defines/Kind"; const kinds = [Kind.eStore];', null],
	["src/Logics/Shop.ts", 'import { BFW } from "@/Core/BFW"; const bfw = BFW;', null],
	["src/Logics/Shop.ts", 'import { Base } from "./Base"; class Shop extends Base {}', null],
	["src/Logics/Base.ts", 'import "./Sub"; export class Base {}', "src/Logics/Base.ts → src/Logics/Sub.ts"],
])("%s with the code `%s`; reported problem: %s", (path, text, message) => {
	// `Sub` extends `Base` in every case, which is fine while `Base` does not import `Sub`. The
	// last row adds that import, so the chain from the base class back to `Sub` exists and is
	// reported.
	const sub = 'import { Base } from "./Base"; export class Sub extends Base {}';
	// The case's own file comes last, so its text replaces a file of the same path in `TOWN`.
	const problems = findProblems(new Map(Object.entries({ ...TOWN, "src/Logics/Sub.ts": sub, [path]: text })));
	// Comparing whole arrays also fails the test if a case reports a second problem.
	expect(problems.map((problem) => problem.message)).toEqual(message ? [expect.stringContaining(message)] : []);
});

test("Biome reports uses of the machine's time and random numbers, imports of PixiJS and of collecting modules, and import cycles", () => {
	// Each of these files must get at least one error. Both files of the import circle are listed,
	// because both are expected in the report.
	const forbidden = {
		"src/Core/members.ts": "export const a = [Date.now(), Math.random()];",
		"src/Core/dates.ts": "export const a = new Date();",
		"src/Core/window.ts": "window.setTimeout(() => {});",
		"src/Core/global.ts": "export const a = globalThis.performance;",
		"src/Core/taken.ts": "export const { random } = Math;",
		"src/Core/timer.ts": "setInterval(() => {});",
		"src/Core/frame.test.ts": "requestAnimationFrame(() => {});",
		"src/Engine/Text/pixi.ts": 'export { Text } from "pixi.js";',
		"src/Logics/item.ts": 'export { Item } from "./Commons/CommonClass";',
		"src/Core/circle.ts": 'export { b } from "./circle2";',
		"src/Core/circle2.ts": 'import "@/Core/circle";\nexport const b = 1;',
	};
	// Close relatives of the forbidden code that must pass, such as a date made from a given
	// number, or an import circle inside `src/Logics/`.
	const allowed = {
		"src/Core/date.ts": "export const a = new Date(5).getDate() + Date.UTC(2027) + Math.floor(window.innerWidth);",
		"src/Engine/Clock.ts": "export const now = () => Date.now();",
		"src/Engine/Pixi/pixi.ts": 'export { Text } from "pixi.js";',
		"src/Logics/circle.ts": 'export { b } from "./circle2";',
		"src/Logics/circle2.ts": 'import "./circle";\nexport const b = 1;',
	};
	expect(filesWithErrors({ ...forbidden, ...allowed })).toEqual(Object.keys(forbidden).sort());
});

function filesWithErrors(files: Record<string, string>): string[] {
	const folder = mkdtempSync(join(tmpdir(), "lint-"));
	for (const file of ["biome.json", "package.json", "tsconfig.json", "tools/Check/time.grit"])
		cpSync(file, join(folder, file));
	for (const [path, text] of Object.entries(files)) {
		mkdirSync(dirname(join(folder, path)), { recursive: true });
		writeFileSync(join(folder, path), text);
	}
	// The path must be absolute, because Biome runs with the temporary folder as its working
	// directory.
	const biome = join(process.cwd(), "node_modules/@biomejs/biome/bin/biome");
	// Without a limit on diagnostics, no file can drop out of the report because others have used
	// up the quota.
	const options = [
		"lint",
		"--vcs-enabled=false",
		"--reporter=json",
		"--diagnostic-level=error",
		"--max-diagnostics=none",
	];
	// `spawnSync` does not throw when the program exits with an error code, so the report can
	// still be read after lint errors.
	const { stdout } = spawnSync(process.execPath, [biome, ...options], { cwd: folder, encoding: "utf8" });
	rmSync(folder, { recursive: true });
	const paths = JSON.parse(stdout).diagnostics.map((one: { location: { path: string } }) => one.location.path);
	// A file with several errors, such as `members.ts`, may appear more than once; the set keeps
	// one entry, and sorting matches the expected list.
	return [...new Set<string>(paths)].sort();
}
