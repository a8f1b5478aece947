import { writeFileSync } from "node:fs";
import { columnsOf } from "../art/Map/BuildingColumns";
import { GROUND_TILES } from "../art/Map/GroundTiles";
import { MAP } from "../art/Map/MapFrame";
import { ARENA_FIELD, doorOf, PLACES, type Place, placeOf } from "../art/Map/Places";
import type { Point } from "../art/Map/Polyline";
import { routeBetween } from "../art/Map/Routes";
import { scenery } from "../art/Map/Scenery";

/** Writes the game data that depends on the town plan, such as the walking paths. */
export default function writeMapData() {
	writeFileSync("assets/jsons/J_jianzhuyidongluxianzuobiaobiao.json", textOf({ TBuildingPath: byId(pathRows()) }));
	writeFileSync("art/Map/positions.json", textOf({ positions: byId(PLACES.map(positionRow)) }));
	writeFileSync("art/Map/layout.json", textOf(layout()));
}

/** Buildings with walking paths between them. Caves only need the point at their door. */
const VISITED = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 16].map(placeOf);
const CAVES = PLACES.filter(({ kind }) => kind === "cave");

function pathRows() {
	const legs = VISITED.flatMap((from) => VISITED.map((to) => leg(from, to, routeBetween(from, to))));
	const doors = CAVES.map((cave) => leg(cave, cave, [doorOf(cave)]));
	return [...legs, ...doors].map((row, i) => ({ id: i + 1, ...row }));
}

const leg = (from: Place, to: Place, path: Point[]) => ({ start_id: from.id, target_id: to.id, path_pos: path });

const positionRow = (place: Place) => ({ id: place.id, ...columnsOf(place) });

/** Returns the layout of the scene. The position of a ground tile is its lower left corner. */
function layout() {
	return {
		map: MAP,
		arena: ARENA_FIELD,
		ground: GROUND_TILES.map(({ picture, x, y }) => ({ picture, x, y })),
		scenery: scenery(),
	};
}

const byId = (rows: { id: number }[]) => Object.fromEntries(rows.map((row) => [row.id, row]));

/** Returns the tables as JSON with one row per line, so that Git shows a changed row as one changed line. */
function textOf(tables: object): string {
	const parts = Object.entries(tables).map(([name, rows]) => {
		const [open, close] = Array.isArray(rows) ? "[]" : "{}";
		const lines = Object.entries(rows).map(([key, row]) => `${open === "{" ? `"${key}": ` : ""}${JSON.stringify(row)}`);
		return `\t"${name}": ${open}\n\t\t${lines.join(",\n\t\t")}\n\t${close}`;
	});
	return `{\n${parts.join(",\n")}\n}\n`;
}
