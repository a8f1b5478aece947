/*
 * Makes a puzzle piece per worker id in the colour of the worker's quality, stored under item id
 * 4000 plus the worker id, so 7 gives 4007.
 */
import { type Art, type Picture, QUALITY } from "../Kit";
import { PICTURES } from "../Things/Paths";
import { drawFragment } from "./fragment";
import { HEAD_SIZE } from "./portraits";
import { workerPerson, workerQuality } from "./workers";

const fragments = PICTURES.workerBody.ids.map((id): [string, Picture] => [
	PICTURES.item.path(4000 + id),
	{ size: [HEAD_SIZE, HEAD_SIZE], draw: () => drawFragment(workerPerson(id), QUALITY[workerQuality(id)]) },
]);

export default { group: "WorkerFragments", pictures: Object.fromEntries(fragments) } satisfies Art;
