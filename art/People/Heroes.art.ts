/*
 * Fills one record with a head portrait, a full body, and the animation frames and clips of each
 * hero in HEROES, which the default export then spreads. Drawing waits in the `draw` closures, so
 * loading the module only builds paths and records.
 */
import type { Art } from "../Kit";
import { BODIES, PICTURES } from "../Things/Paths";
import { animatePerson } from "./animatePerson";
import { ATTACKS } from "./attacks";
import { HEROES, heroPerson } from "./heroes";
import { MOVEMENTS } from "./movements";
import { drawFullBody, drawPortrait, FULL_BODY, HEAD_SIZE } from "./portraits";
import { attackOf } from "./weapons";

const art: Required<Pick<Art, "pictures" | "clips">> = { pictures: {}, clips: {} };

for (const [index, { weapon }] of HEROES.entries()) {
	// Ids start at 1, so the hero at index 0 gets id 1.
	const id = index + 1;
	const person = heroPerson(id);
	const body = BODIES.hero.path(id);

	art.pictures[PICTURES.heroHead.path(id)] = { size: [HEAD_SIZE, HEAD_SIZE], draw: () => drawPortrait(person) };
	art.pictures[PICTURES.heroBody.path(id)] = { ...FULL_BODY, draw: () => drawFullBody(person) };
	// The attack depends on the weapon, and it is listed last so that it would replace an entry of
	// the same name.
	for (const [name, movement] of Object.entries({ ...MOVEMENTS, attack: ATTACKS[attackOf(weapon)] })) {
		const { pictures, clips } = animatePerson(`${body}_${name}`, person, movement);
		Object.assign(art.pictures, pictures);
		Object.assign(art.clips, clips);
	}
}

export default { group: "Heroes", isNeverEnlarged: true, ...art } satisfies Art;
