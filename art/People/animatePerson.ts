import type { ClipRecord } from "../../src/Engine/Assets/Manifest";
import type { Picture } from "../Kit";
import { drawPerson } from "./drawPerson";
import { HIT_FLASHES } from "./hitFlashes";
import type { Movement } from "./movements";
import type { Person } from "./Person";
import { poseAt } from "./Pose";
import { attackOf } from "./weapons";

/**
 * Size, origin and density of all pictures in a person's animations. The person stands in the middle, a fifth of the
 * height above the lower edge.
 */
const FRAME: Omit<Picture, "draw"> = { size: [320, 200], origin: [160, 160], density: 1.25 };

/** Index of the picture that shows the moment of the hit. */
const HIT_PICTURE = 2;

/** Returns the pictures of a movement, and the clip that shows them one after another on the child "Figure". */
export function animatePerson(clip: string, person: Person, movement: Movement) {
	const paths = movement.pictures.map((_, index) => `${clip}_${index + 1}`);
	const pictures = paths.map((path, index): [string, Picture] => [
		path,
		{ ...FRAME, draw: () => drawFrame(person, movement, index) },
	]);
	return { pictures: Object.fromEntries(pictures), clips: { [clip]: recordOf(movement, paths) } };
}

function drawFrame(person: Person, { keys, pictures, hitSeconds }: Movement, index: number): string {
	const { moment, blink } = pictures[index];
	const figure = drawPerson(person, { pose: poseAt(keys, moment), blink });
	if (hitSeconds === undefined || index !== HIT_PICTURE || !person.weapon) return figure;

	return figure + HIT_FLASHES[attackOf(person.weapon)](person.robe);
}

function recordOf({ timeline, seconds, loop, hitSeconds }: Movement, paths: string[]): ClipRecord {
	return {
		seconds,
		loop,
		tracks: [{ path: "Figure", field: "picture", keys: timeline.map(([time, index]) => [time, paths[index]]) }],
		events: hitSeconds === undefined ? undefined : [[hitSeconds, "OnAttack"]],
	};
}
