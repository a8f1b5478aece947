import { writeFileSync } from "node:fs";
import { GROUND_TILES } from "../art/Map/GroundTiles";
import { MAP } from "../art/Map/MapFrame";
import { ARENA_FIELD, doorOf, PLACES, type Place, placeOf } from "../art/Map/Places";
import type { Point } from "../art/Map/Polyline";
import { routeBetween } from "../art/Map/Routes";
import { scenery } from "../art/Map/Scenery";
import { signOf } from "../art/Map/Signs";

/**
 * Writes the game data that depends on the town plan: the walking paths, the positions for the building table, and the
 * layout of the scene.
 */
export default function writeMapData() {
	writeFileSync("assets/jsons/J_jianzhuyidongluxianzuobiaobiao.json", textOf({ TBuildingPath: byId(pathRows()) }));
	writeFileSync("art/Map/positions.json", textOf({ positions: byId(PLACES.map(positionRow)) }));
	writeFileSync("art/Map/layout.json", textOf(layout()));
}

/** Places between which heroes walk. Caves are missing here, because monsters only walk out of the cave's door. */
const VISITED = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 16].map(placeOf);
const CAVES = PLACES.filter(({ kind }) => kind === "cave");

function pathRows() {
	const legs = VISITED.flatMap((from) => VISITED.map((to) => leg(from, to, routeBetween(from, to))));
	const doors = CAVES.map((cave) => leg(cave, cave, [doorOf(cave)]));
	return [...legs, ...doors].map((row, i) => ({ id: i + 1, ...row }));
}

const leg = (from: Place, to: Place, path: Point[]) => ({ start_id: from.id, target_id: to.id, path_pos: path });

const positionRow = (place: Place) => ({ id: place.id, ...signOf(place) });

/**
 * Returns the positions of ground and scenery, relative to the origin of the map layer. The position of a ground tile
 * is its lower left corner.
 */
function layout() {
	return {
		map: MAP,
		arena: ARENA_FIELD,
		ground: GROUND_TILES.map(({ picture, x, y }) => ({ picture, x, y })),
		scenery: scenery(),
	};
}

const byId = (rows: { id: number }[]) => Object.fromEntries(rows.map((row) => [row.id, row]));

/** Returns the tables as JSON with one row per line. A changed row is then one changed line in the history. */
function textOf(tables: object): string {
	const parts = Object.entries(tables).map(([name, rows]) => {
		const [open, close] = Array.isArray(rows) ? "[]" : "{}";
		const lines = Object.entries(rows).map(([key, row]) => `${open === "{" ? `"${key}": ` : ""}${JSON.stringify(row)}`);
		return `\t"${name}": ${open}\n\t\t${lines.join(",\n\t\t")}\n\t${close}`;
	});
	return `{\n${parts.join(",\n")}\n}\n`;
}
