/*
 * Compares the map plan in `PLACES` with two JSON tables, and checks that nothing on the map
 * collides. Buildings, name plates, sponsor spots and walkers are reduced to boxes by `boxAt`,
 * then compared with `overlap`. The tests collect clashes as text, so a failure lists the names of
 * the things that collide. Map positions grow upwards: a box starts at its foot and extends to a
 * larger y.
 */
import { readFileSync } from "node:fs";
import { describe, expect, test } from "vitest";
import { columnsOf } from "./BuildingColumns";
import { ARENA_FIELD, doorOf, PLACES, placeOf, SPONSOR_SPOTS } from "./Places";
import { distance, type Point } from "./Polyline";

interface Path {
	start_id: number;
	target_id: number;
	path_pos: Point[];
}

interface Box {
	name: string;
	left: number;
	right: number;
	bottom: number;
	top: number;
}

const table = JSON.parse(readFileSync("assets/jsons/J_jianzhuyidongluxianzuobiaobiao.json", "utf8"));
const paths = Object.values<Path>(table.TBuildingPath);

/**
 * Size of each building, in design units: half the width, then the height. The keys are picture names or kinds of
 * buildings.
 */
const SIZES: Record<string, [number, number]> = {
	gate: [92, 170],
	store: [104, 175],
	tavern: [104, 205],
	special: [104, 175],
	statue: [50, 135],
	cave: [106, 140],
	flame_cave: [106, 195],
	arena: [196, 330],
};

const boxAt = (name: string, [x, y]: Point, [half, height]: [number, number]): Box => ({
	name,
	left: x - half,
	right: x + half,
	bottom: y,
	top: y + height,
});

/**
 * The picture name wins over the kind. A place with neither key in `SIZES` makes `boxAt` throw
 * while the file loads, before any test runs.
 */
const buildings = PLACES.map((place) =>
	boxAt(place.picture, place.foot, (SIZES[place.picture] ?? SIZES[place.kind]) as [number, number]),
);

/**
 * `boxAt` expects the middle of the lower edge, so 15 is subtracted to centre the 30 high plate on
 * `name_pos`. Places with an empty `name_pos` have no plate.
 */
const plates = PLACES.flatMap((place) => {
	const [x, y] = columnsOf(place).name_pos;
	return x === undefined || y === undefined ? [] : [boxAt(`name of ${place.picture}`, [x, y - 15], [52, 30])];
});

const sponsors = SPONSOR_SPOTS.map((spot) => boxAt(`sponsor at ${spot}`, spot, [25, 90]));

/**
 * Boxes that only touch don't overlap: a right edge at 10 and a left edge at 10 pass.
 */
const overlap = (a: Box, b: Box) => a.left < b.right && b.left < a.right && a.bottom < b.top && b.bottom < a.top;

describe("walking paths", () => {
	test("all buildings that heroes visit are connected by paths, in steps shorter than 60 pixels", () => {
		const visited = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 16];
		for (const from of visited) {
			for (const to of visited) {
				const path = paths.find(({ start_id, target_id }) => start_id === from && target_id === to);
				expect([path?.path_pos[0], path?.path_pos.at(-1)], `ends of the path from building ${from} to ${to}`).toEqual(
					[from, to].map((id) => doorOf(placeOf(id))),
				);
				// A path from a building to itself has a single point and therefore no steps. The
				// 0 in `Math.max` then keeps the result from being -Infinity.
				const steps = path?.path_pos.slice(1).map((point, i) => distance(path.path_pos[i] as Point, point)) ?? [];
				expect(Math.max(0, ...steps), `longest step from building ${from} to ${to}`).toBeLessThan(60);
			}
		}
		// The 13 visited buildings make 13 × 13 = 169 pairs, which must come first in the table.
		// Exactly four rows may follow, each with just a door.
		expect(paths.slice(169).map(({ start_id, path_pos }) => [start_id, path_pos])).toEqual(
			[12, 13, 14, 15].map((id) => [id, [doorOf(placeOf(id))]]),
		);
	});

	test("people on a path never cross a building or a name plate", () => {
		const walkers = paths.flatMap(({ start_id, target_id, path_pos }) =>
			path_pos.map((point) => boxAt(`walker ${start_id} to ${target_id} at ${point}`, point, [14, 80])),
		);
		const clashes = walkers.flatMap((walker) => {
			// Only a strip 1 unit high at the feet counts here, because a body may cover a
			// building that stands behind it. With a building's foot at y 300, feet at 299 pass
			// and feet at 300 clash.
			const onTop = buildings.filter(
				({ name, ...building }) =>
					name !== "gate" && name !== "arena" && overlap({ ...walker, top: walker.bottom + 1 }, { name, ...building }),
			);
			return [...onTop, ...plates.filter((plate) => overlap(walker, plate))].map(
				({ name }) => `${walker.name}: ${name}`,
			);
		});
		expect(clashes).toEqual([]);
	});
});

test("the building table has the same positions and pictures as the map plan", () => {
	const rows = JSON.parse(readFileSync("assets/jsons/J_jianzhubiao.json", "utf8")).TBuilding;
	for (const place of PLACES) {
		// The door is not compared. `toMatchObject` also accepts further columns in the row.
		const { door: _, ...columns } = columnsOf(place);
		expect(rows[place.id], place.picture).toMatchObject(columns);
	}
});

test("buildings, name plates and the places of the sponsor don't overlap", () => {
	const things = [...buildings, ...plates, ...sponsors];
	const clashes = things.flatMap((a, i) =>
		things.slice(i + 1).flatMap((b) => (overlap(a, b) ? [`${a.name}, ${b.name}`] : [])),
	);
	expect(clashes).toEqual([]);
});

test("the fighting field is completely inside the arena", () => {
	const arena = buildings.find(({ name }) => name === "arena") as Box;
	const [x, y] = ARENA_FIELD.centre;
	// The square around the circle must fit, without touching the edges. As the arena is 330 high,
	// the radius must stay below 165.
	const field = boxAt("field", [x, y - ARENA_FIELD.radius], [ARENA_FIELD.radius, 2 * ARENA_FIELD.radius]);
	expect(
		field.left > arena.left && field.right < arena.right && field.bottom > arena.bottom && field.top < arena.top,
	).toBe(true);
});
