/*
 * Makes one picture for each achievement badge and each hero statue, and collects both in one
 * table under the paths that PICTURES gives for their ids.
 */
import { type Art, type Picture, place } from "../Kit";
import { badge } from "./Objects/achievements";
import { heroStatue } from "./Objects/heroStatue";
import { PICTURES } from "./Paths";
import { itemDrawing, itemPicture } from "./Thing";

/** Colours of the hero statue at its levels 1 to 4: bronze, silver, gold and diamond. */
const MATERIALS = ["#c9824a", "#a9b6cc", "#f4b832", "#6fd3f0"];

const badges = PICTURES.achievement.ids.map((id): [string, Picture] => [
	PICTURES.achievement.path(id),
	itemPicture(itemDrawing(() => badge(id))),
]);
/**
 * Statue ids start at 1 and the colours at 0, so statue 1 gets "#c9824a". A new id needs a new
 * colour.
 */
const statues = PICTURES.statue.ids.map((id): [string, Picture] => [
	PICTURES.statue.path(id),
	{ size: [130, 180], origin: [65, 142], draw: () => place(heroStatue(MATERIALS[id - 1]), { scale: 1.1 }) },
]);

export default { group: "Achievements", pictures: Object.fromEntries([...badges, ...statues]) } satisfies Art;
