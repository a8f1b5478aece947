/*
 * Builds a person as one SVG string by layering separately drawn parts from back to front. Each
 * part is first moved around its own joint by the pose, then the joined figure is moved as a whole
 * and outlined. Hair is split in two, so that one half can lie behind the body while both follow
 * the head.
 */
import { clipped, outlined, place } from "../Kit";
import { drawBody, drawCape, drawLeg, drawSleeve } from "./clothes";
import { drawHead } from "./face";
import { HAIR, type HairParts } from "./hair";
import { HATS, type HatParts } from "./hats";
import type { Person } from "./Person";
import { fullOffset, type Offset, type Pose } from "./Pose";
import { drawWeapon, isHeldBehind } from "./weapons";

interface Look {
	pose?: Pose;
	blink?: boolean;
}

/** Draws a person who stands on 0,0 and looks to the left. Most people are about 100 units high. */
export function drawPerson(person: Person, { pose = {}, blink }: Look = {}): string {
	// Only the turn of the weapon's offset is used. The weapon is placed at the near hand and then
	// moves with the near arm.
	const tool = person.weapon ? place(drawWeapon(person.weapon, fullOffset(pose.weapon).turn), { x: -18, y: -14 }) : "";
	const behind = person.weapon !== undefined && isHeldBehind(person.weapon);
	const { hairBack, head } = drawHeadParts(person, blink);

	// Later entries cover earlier ones. Both hair layers share the head's offset and joint, and
	// the weapon shares the near arm's, so they stay attached in any pose.
	const figure = [
		person.cape ? drawCape(person.cape) : "",
		behind ? moved(tool, pose.nearArm, [-13, -41]) : "",
		moved(hairBack, pose.head, [0, -46]),
		moved(drawSleeve(person, "far"), pose.farArm, [12, -41]),
		moved(drawLeg(person, 7), pose.farLeg, [7, -16]),
		moved(drawLeg(person, -8), pose.nearLeg, [-8, -16]),
		moved(drawBody(person), pose.body, [0, -8]),
		moved(head, pose.head, [0, -46]),
		moved((behind ? "" : tool) + drawSleeve(person, "near"), pose.nearArm, [-13, -41]),
	];
	return outlined(moved(figure.join(""), pose.all, [0, 0]), 2);
}

function drawHeadParts(person: Person, blink?: boolean): { hairBack: string; head: string } {
	const { back = "", front }: HairParts = HAIR[person.hair](person.hairColour);
	if (!person.hat) return { hairBack: back, head: drawHead(person, blink) + front };

	const hat: HatParts = HATS[person.hat](person.hatColour ?? person.robe);
	// A hat can hide the front hair above a height, which keeps hair from poking through it. Back
	// hair is not cut.
	const hair = hat.hidesHairAbove === undefined ? front : below(front, hat.hidesHairAbove);
	return { hairBack: (hat.back ?? "") + back, head: drawHead(person, blink) + hair + hat.drawing };
}

/** Returns the part of a drawing that is lower than `line`. */
function below(markup: string, line: number): string {
	return clipped(markup, `<rect x="-60" y="${line}" width="120" height="100"/>`);
}

/** Moves a part of the body, and rotates and stretches it around its joint. */
function moved(markup: string, offset: number | Offset | undefined, [jointX, jointY]: [number, number]): string {
	if (!offset || !markup) return markup;

	const { turn, x, y, stretch } = fullOffset(offset);
	// SVG applies these from right to left: the joint goes to 0,0, the part is stretched and
	// turned there, and then it returns with the shift added. With a turn alone, the joint stays
	// in place.
	const there = `translate(${jointX + x} ${jointY + y}) rotate(${turn}) scale(1 ${stretch})`;
	return `<g transform="${there} translate(${-jointX} ${-jointY})">${markup}</g>`;
}
