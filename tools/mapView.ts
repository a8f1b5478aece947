/*
 * Draws the town as one SVG and renders it to a PNG. Map data gives positions with y growing
 * towards the back, and `toPicture` turns them into picture coordinates. Buildings go through
 * `centred`, while props, people and monsters become `Figure` values that are sorted by depth
 * before they are joined. The art is gathered once, when the module loads, and looked up by path.
 */
import { mkdirSync, writeFileSync } from "node:fs";
import { renderAsync } from "@resvg/resvg-js";
import { each, place } from "../art/Kit";
import { columnsOf } from "../art/Map/BuildingColumns";
import { GROUND_TILES } from "../art/Map/GroundTiles";
import { MAP, MAP_HEIGHT, PICTURE_SCALE, toPicture } from "../art/Map/MapFrame";
import { ARENA_FIELD, PLACES } from "../art/Map/Places";
import { FOOT_MARGIN } from "../art/Map/PropSizes";
import { routeBetween } from "../art/Map/Routes";
import { scenery } from "../art/Map/Scenery";
import { drawMonster } from "../art/Monsters/drawMonster";
import { drawPerson } from "../art/People/drawPerson";
import { heroPerson } from "../art/People/heroes";
import { gatherArt, picturesOf } from "./Assets/Pictures/gatherArt";
import { pictureFonts } from "./Assets/Pictures/pictureFonts";
import { renderOptions } from "./Assets/Pictures/renderOptions";
import { svgOf } from "./Assets/Pictures/svgOf";

const pictures = new Map(picturesOf(gatherArt()).map((picture) => [picture.path, picture]));

/**
 * Draws the whole town with heroes on its streets, and saves the picture as `.looks/town.png`:
 * `npm run tool tools/mapView.ts 2 new`
 * The number sets the pixels per design unit. "new" shows all buildings except the tavern as locked.
 */
export default async function drawTown([density = "1", day = ""]: string[]): Promise<void> {
	const svg = svgOf({ size: [MAP.width, MAP_HEIGHT], draw: () => drawMap(day === "new") }, "town");
	// The SVG text has to be complete first, because the fonts are chosen from it.
	const image = await renderAsync(svg, renderOptions(await pictureFonts([svg]), Number(density)));
	mkdirSync(".looks", { recursive: true });
	writeFileSync(".looks/town.png", image.asPng());
	console.log("The town's picture is in .looks/town.png");
}

/**
 * Returns the SVG text of a picture with its middle at a map position. Returns an empty text if the picture or the
 * position is missing.
 */
function centred(path: string, [spotX, spotY]: number[]): string {
	const picture = pictures.get(path);
	if (!picture || spotX === undefined || spotY === undefined) return "";
	const {
		size: [width, height],
		origin: [left, top] = [0, 0],
		draw,
	} = picture;
	const [x, y] = toPicture([spotX, spotY]);
	const scale = PICTURE_SCALE;
	// `place` puts the drawing's zero point here. Without an origin, a picture of 100 x 60 starts
	// 50 units left of the spot and 30 above it, both times the scale. An origin shifts the
	// drawing by that many units.
	return place(draw(), { x: x + (left - width / 2) * scale, y: y + (top - height / 2) * scale, scale });
}

function drawMap(isNew: boolean): string {
	// Building 1 stays open even in a new town.
	const opened = buildings.filter(({ id }) => !isNew || id === 1);
	const closed = buildings.filter((building) => !opened.includes(building));
	// Later parts cover earlier ones: names and lock signs come last, so no figure can hide them.
	return (
		ground() +
		onGround() +
		each(opened, ({ icon, icon_pos }) => centred(icon, icon_pos)) +
		each(closed, ({ lock_build_icon, icon_pos }) => centred(`Images/Map/Locked/${lock_build_icon}`, icon_pos)) +
		standing() +
		each(opened, ({ icon_text_name, name_pos }) => centred(icon_text_name, name_pos)) +
		each(closed, ({ lock_door_icon_name, lock_door_pos: [x], lock_door_pos, sign_pos }) =>
			centred(`Images/Map/LockDoor/${lock_door_icon_name}`, x === undefined ? sign_pos : lock_door_pos),
		)
	);
}

/**
 * Draws only the first ground tile, at the zero point of the picture.
 */
const ground = () => each(GROUND_TILES.slice(0, 1), ({ picture }) => pictures.get(picture)?.draw() ?? "");

const buildings = PLACES.filter(({ kind }) => kind !== "gate").map((place) => ({ id: place.id, ...columnsOf(place) }));

interface Figure {
	order: number;
	drawing: string;
}

/**
 * Takes a map position for the drawing's zero point. The order is the negated y, so sorting
 * upwards draws the figures at the back first: y = 200 gives -200 and comes before y = 100.
 */
const figure = (drawing: string, [x, y]: number[], mirrored: boolean, scale = 1): Figure => {
	const [left, top] = toPicture([x, y]);
	return { order: -y, drawing: place(drawing, { x: left, y: top, mirrored, scale }) };
};

const props = scenery().map(({ onGround, picture, x, y, mirrored }) => ({
	onGround,
	// The margin changes both the place and the depth of the prop, because `figure` derives both
	// from y.
	figure: () => figure(pictures.get(picture)?.draw() ?? "", [x, y + FOOT_MARGIN], mirrored),
}));

const onGround = () =>
	each(
		props.filter((prop) => prop.onGround),
		(prop) => prop.figure().drawing,
	);

/** Draws upright scenery, people and monsters. Figures at the front cover the figures behind them. */
function standing(): string {
	const scene = props.filter((prop) => !prop.onGround).map((prop) => prop.figure());
	return each(
		[...scene, ...walkers(), ...fighters()].sort((a, b) => a.order - b.order),
		({ drawing }) => drawing,
	);
}

/**
 * Start and end of each walk, as indexes into `PLACES`.
 */
const WALKS = [
	[0, 1],
	[2, 16],
	[0, 3],
	[5, 0],
	[1, 7],
	[4, 6],
	[16, 8],
	[10, 4],
	[6, 0],
	[3, 11],
	[2, 4],
	[0, 5],
	[7, 10],
	[8, 2],
	[11, 0],
	[0, 16],
];

function walkers(): Figure[] {
	return WALKS.map(([from, to], i) => {
		const route = routeBetween(PLACES[from], PLACES[to]);
		// Spreads the walkers along their routes, with the same result on each run. For i = 3 the
		// fraction is 1.31 % 1 = 0.31, so a route of 11 points gives index 3.
		const at = Math.floor(((i * 0.37 + 0.2) % 1) * (route.length - 1));
		// The walker faces the next point of the route. On a route with a single point there is
		// none, so the point is compared with itself and the walker isn't mirrored.
		const goesLeft = (route[at + 1] ?? route[at])[0] < route[at][0];
		return figure(drawPerson(heroPerson((i % 18) + 1)), route[at], goesLeft, 0.66);
	});
}

function fighters(): Figure[] {
	const {
		centre: [x, y],
	} = ARENA_FIELD;
	// Offsets are in map units from the centre of the arena. The monster at y - 84 stands at the
	// front, and the two figures at y + 20 are at the back.
	return [
		figure(drawPerson(heroPerson(4)), [x - 34, y + 20], false, 0.66),
		figure(drawMonster(2), [x + 36, y + 20], false, 0.66),
		figure(drawMonster(18), [x - 70, y - 50], false, 0.66),
		figure(drawMonster(38), [x + 74, y - 34], true, 0.66),
		figure(drawMonster(55), [x + 8, y - 84], false, 0.66),
	];
}
