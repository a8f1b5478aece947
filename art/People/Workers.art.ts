import { type Art, type Picture, QUALITY } from "../Kit";
import { PICTURES } from "../Things/Paths";
import { drawFragment } from "./fragment";
import { drawBust, HEAD_SIZE } from "./portraits";
import { workerPerson, workerQuality } from "./workers";

const HEAD: Pick<Picture, "size"> = { size: [HEAD_SIZE, HEAD_SIZE] };

const pictures: Record<string, Picture> = {};
for (const id of PICTURES.workerBody.ids) {
	const card = PICTURES.item.path(3000 + id);
	const fragment = PICTURES.item.path(4000 + id);
	pictures[card] = { ...HEAD, draw: () => drawBust(workerPerson(id)) };
	pictures[fragment] = { ...HEAD, draw: () => drawFragment(workerPerson(id), QUALITY[workerQuality(id)]) };
}

export default { group: "WorkerHeads", pictures } satisfies Art;
