/*
 * Registers two pictures for each monster, at rest and attacking, and the idle, move and attack
 * clips that show them. The clips refer to pictures by key, so monsterClips must get the same keys
 * under which the pictures are stored.
 */
import type { Art, Picture } from "../Kit";
import { BODIES, PICTURES } from "../Things/Paths";
import { drawMonster, kindOf } from "./drawMonster";
import { monsterClips } from "./movements";

/**
 * Required removes the optional marks, so the loop can assign entries without checks.
 */
const art: Required<Pick<Art, "pictures" | "clips">> = { pictures: {}, clips: {} };

/** Size, origin and density of all pictures in this file. The monster stands at the origin. */
const BODY: Omit<Picture, "draw"> = { size: [180, 160], origin: [90, 128], density: 1.25 };

for (const id of PICTURES.monster.ids) {
	const body = BODIES.monsterClips.path(id);
	const restPicture = `${body}_rest`;
	const hitPicture = `${body}_strike`;
	art.pictures[restPicture] = { ...BODY, draw: () => drawMonster(id) };
	art.pictures[hitPicture] = { ...BODY, draw: () => drawMonster(id, true) };
	for (const [name, clip] of Object.entries(monsterClips(kindOf(id).movement, restPicture, hitPicture))) {
		art.clips[`${body}_${name}`] = clip;
	}
}

export default { group: "Monsters", isNeverEnlarged: true, ...art } satisfies Art;
