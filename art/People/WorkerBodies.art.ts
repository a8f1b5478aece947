/*
 * Makes a standing picture per worker id. The origin puts the feet, at 0,0 in drawPerson, 8 units
 * above the lower edge.
 */
import type { Art, Picture } from "../Kit";
import { PICTURES } from "../Things/Paths";
import { drawPerson } from "./drawPerson";
import { workerPerson } from "./workers";

const pictures = PICTURES.workerBody.ids.map((id): [string, Picture] => [
	PICTURES.workerBody.path(id),
	{ size: [110, 130], origin: [55, 122], draw: () => drawPerson(workerPerson(id)) },
]);

export default { group: "WorkerBodies", pictures: Object.fromEntries(pictures) } satisfies Art;
