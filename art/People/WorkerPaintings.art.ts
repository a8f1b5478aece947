import { type Art, type Picture, place, shadow } from "../Kit";
import { drawSmallMonster } from "../Monsters/drawMonster";
import { GOODS } from "../Things/goods";
import { PICTURES } from "../Things/Paths";
import { drawPerson } from "./drawPerson";
import type { Pose } from "./Pose";
import { workerPerson, workerQuality } from "./workers";

const STORES = 8;
const PER_BUILDING = 16;

/** Pose of a worker who holds out one arm to show the product. */
const OFFERING: Pose = { nearArm: 46, farArm: -12 };

const pictures = PICTURES.workerPainting.ids.map((id): [string, Picture] => [
	PICTURES.workerPainting.path(id),
	{ size: [200, 190], origin: [112, 176], density: 1.25, draw: () => drawPainting(id) },
]);

export default { group: "WorkerPaintings", pictures: Object.fromEntries(pictures) } satisfies Art;

/** Draws a worker beside the goods that the worker makes, or beside the monster that the worker catches. */
function drawPainting(id: number): string {
	const worker = place(drawPerson(workerPerson(id), { pose: OFFERING }), { scale: 1.4 });
	const product = place(drawProduct(id), { x: -58, y: -62 });
	return shadow({ rx: 46, ry: 10 }) + worker + product;
}

function drawProduct(id: number): string {
	const building = Math.floor((id - 1) / PER_BUILDING);
	const seat = (id - 1) % 4;
	if (building < STORES) return place(GOODS[building * 4 + seat].draw(), { scale: 0.9 });

	const kind = (building - STORES) * 4 + seat;
	return drawSmallMonster(kind * 4 + workerQuality(id), 66);
}
