import {
	type Art,
	clipped,
	darker,
	dot,
	INK,
	icon,
	inFolder,
	linear,
	outlined,
	PALETTE,
	type Picture,
	place,
	QUALITY,
	radial,
	shaded,
} from "../Kit";
import { drawPerson } from "../People/drawPerson";
import { heroPerson } from "../People/heroes";
import type { Person } from "../People/Person";
import { TOWNSFOLK } from "../People/townsfolk";
import { closedBox } from "../Things/Objects/boxes";
import { gate } from "../Town/Scenery/gate";
import { SHADE } from "./box";

/** More pictures for the bars around the town map, for example the player's head. */
export default {
	group: "UI",
	pictures: inFolder("Images/UI/Hud", {
		player: { size: [84, 92], origin: [42, 50], draw: player },
		home: { size: [140, 146], origin: [70, 69], draw: home },
		heroes: medal(() => head(heroPerson(2), { y: 39, scale: 0.62 }), "#d9f2c4"),
		chest: { size: [68, 72], origin: [34, 64], draw: chest },
		monsters: medal(() => icon("dragon-face", { y: 1, size: 38, outline: 1.2 }), "#ffe3c9"),
	}),
} satisfies Art;

/**
 * Draws the player's head. This picture is in front of the golden ring, so that the hair covers the upper part of the
 * ring.
 */
function player(): string {
	const body = place(drawPerson({ ...TOWNSFOLK.player, weapon: undefined }), { y: 58, scale: 0.86 });
	return clipped(body, `<path d="M-32.5 0V-50H32.5V0A32.5 32.5 0 0 1 -32.5 0Z"/>`);
}

/** Draws the button that leads back to the town. */
function home(): string {
	const ring = `<circle r="66" fill="${shaded(PALETTE.gold, 0.4)}" stroke="${INK}" stroke-width="4"/>`;
	const sky = `<circle r="56" fill="${linear("#a9e2fb", "#eafbd0", { middle: "#d8f4f4" })}" stroke="${darker(PALETTE.gold, 0.4)}" stroke-width="3"/>`;
	const grass = `<path d="M-60 26Q0 8 60 26V60H-60Z" fill="${shaded("#8fd06a", 0.3)}"/>`;
	const town = clipped(grass + place(gate(), { y: 36, scale: 0.52 }), `<circle r="54"/>`);
	const shade = `<circle cy="6" r="66" fill="${SHADE}" opacity=".3"/>`;
	return shade + ring + sky + town;
}

function chest(): string {
	return place(outlined(closedBox({ colour: QUALITY[3], emblem: "lock", hasGoldCorners: true }), 2), { scale: 0.624 });
}

function head(person: Person, at: { y: number; scale: number }): string {
	return clipped(place(drawPerson({ ...person, weapon: undefined }), at), `<circle r="21"/>`);
}

function medal(draw: () => string, ground: string): Picture {
	const rim = `<circle r="24" fill="${shaded(PALETTE.gold, 0.4)}" stroke="${INK}" stroke-width="2.6"/>`;
	return { size: [56, 56], origin: [28, 28], draw: () => rim + dot(0, 0, 20, radial("#fffaf0", ground)) + draw() };
}
