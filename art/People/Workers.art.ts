/*
 * Makes a head portrait per worker id, stored under item id 3000 plus the worker id, so 7 gives
 * 3007.
 */
import type { Art, Picture } from "../Kit";
import { PICTURES } from "../Things/Paths";
import { drawPortrait, HEAD_SIZE } from "./portraits";
import { workerPerson } from "./workers";

const cards = PICTURES.workerBody.ids.map((id): [string, Picture] => [
	PICTURES.item.path(3000 + id),
	{ size: [HEAD_SIZE, HEAD_SIZE], draw: () => drawPortrait(workerPerson(id)) },
]);

export default { group: "WorkerHeads", pictures: Object.fromEntries(cards) } satisfies Art;
