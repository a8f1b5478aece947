import type { ClipRecord } from "../../src/Engine/Assets/Manifest";
import type { Picture } from "../Kit";
import { drawPerson } from "./drawPerson";
import type { Movement } from "./movements";
import type { Person } from "./Person";
import { poseAt } from "./Pose";
import { STRIKES } from "./strikes";
import { attackOf } from "./weapons";

/** All frames have one size, and the feet at one place in it: in the middle, a fifth up. The town shows them at 0.7 of it. */
const FRAME: Omit<Picture, "draw"> = { size: [320, 200], origin: [160, 160], density: 1.25 };

/** Which picture shows the blow that lands. */
const BLOW = 2;

/** Draws a movement picture by picture; the clip shows them one after another on the player's child "Figure". */
export function animatePerson(clip: string, person: Person, movement: Movement) {
	const paths = movement.pictures.map((_, index) => `${clip}_${index + 1}`);
	const pictures = paths.map((path, index): [string, Picture] => [
		path,
		{ ...FRAME, draw: () => drawFrame(person, movement, index) },
	]);
	return { pictures: Object.fromEntries(pictures), clips: { [clip]: recordOf(movement, paths) } };
}

function drawFrame(person: Person, { keys, pictures, strike }: Movement, index: number): string {
	const { moment, blink } = pictures[index];
	const figure = drawPerson(person, { pose: poseAt(keys, moment), blink });
	if (strike === undefined || index !== BLOW || !person.weapon) return figure;

	return figure + STRIKES[attackOf(person.weapon)](person.robe);
}

function recordOf({ timeline, seconds, loop, strike }: Movement, paths: string[]): ClipRecord {
	return {
		seconds,
		loop,
		tracks: [{ path: "Figure", field: "picture", keys: timeline.map(([time, index]) => [time, paths[index]]) }],
		events: strike === undefined ? undefined : [[strike, "OnAttack"]],
	};
}
