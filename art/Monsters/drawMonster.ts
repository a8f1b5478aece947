import { each, lighter, outlined, oval, place, radial } from "../Kit";
import { MONSTER_KINDS } from "./kinds";

/** Returns the kind of a monster. Monsters 1 to 4 are the four qualities of the first kind. */
export const kindOf = (monsterId: number) => MONSTER_KINDS[Math.ceil(monsterId / 4) - 1];

/** Draws a monster that stands on 0,0. Monsters of a higher quality are larger. */
export function drawMonster(id: number, isAttacking = false): string {
	const { colour, quality } = lookOf(id);
	const light = quality === 4 ? glow(colour) : "";
	return place(light + drawFigure(id, isAttacking), { scale: 0.76 + quality * 0.09 });
}

/** Draws a monster that fits into a square around 0,0. `side` is the width of the square. */
export function drawSmallMonster(id: number, side: number): string {
	const [left, right, up] = kindOf(id).reach;
	const scale = side / Math.max(left + right, up);
	return place(drawFigure(id, false), { x: ((left - right) / 2) * scale, y: (up / 2) * scale, scale });
}

function drawFigure(id: number, isAttacking: boolean): string {
	return outlined(kindOf(id).draw({ ...lookOf(id), isAttacking }), 2.2);
}

function lookOf(id: number): { colour: string; quality: number } {
	const quality = ((id - 1) % 4) + 1;
	return { colour: kindOf(id).colours[quality - 1], quality };
}

function glow(colour: string): string {
	const light = radial("#fffbd0c8", `${lighter(colour, 0.5)}00`, { x: 0.5, y: 0.5, radius: 0.5 });
	const rays = each([20, 65, 110, 155], (turn) => place(oval(0, 0, [74, 13], light), { y: -40, turn }));
	return `<g opacity=".8">${rays}</g>${oval(0, -40, [70, 62], light)}`;
}
