import { area, each, linear, oval, place, shadow } from "../../Kit";
import { appleTree, blossomTree, flowerBush, lanternPost, leafTree, pine } from "../../Town/Scenery";
import { cloud } from "../../Town/Scenery/clouds";

const [WIDTH, HEIGHT] = [720, 250];
export const LANDSCAPE_SIZE: [number, number] = [WIDTH, HEIGHT];

/** Draws the landscape behind the carriage. Copies of this picture fit together side by side. */
export function landscape(): string {
	return (
		`<rect width="${WIDTH}" height="${HEIGHT}" fill="${linear("#8fd8f8", "#e8fbf0")}"/>` +
		place(cloud(), { x: 150, y: 44, scale: 0.55 }) +
		place(cloud(), { x: 520, y: 36, scale: 0.68 }) +
		hills([120, 74, 128, 90, 120], linear("#b9e3d0", "#9fd6b4")) +
		hills([146, 116, 156, 126, 146], linear("#b4e070", "#8fcf60")) +
		placeOnGround(leafTree(), 70, 174, 0.78) +
		placeOnGround(pine(), 130, 178, 0.74) +
		placeOnGround(blossomTree(), 262, 176, 0.82) +
		placeOnGround(flowerBush(), 340, 180, 0.84) +
		placeOnGround(appleTree(), 452, 176, 0.8) +
		placeOnGround(pine(), 512, 180, 0.66) +
		placeOnGround(lanternPost(), 610, 180, 0.96) +
		road()
	);
}

/**
 * Draws two hills. The numbers are y positions from left to right: valley, top, valley, top, valley. The first and the
 * last number must be equal, because copies of the landscape stand side by side.
 */
function hills([left, top, middle, other, right]: number[], paint: string): string {
	return area(
		`M0 ${left}C90 ${left} 100 ${top} 180 ${top}S270 ${middle} 360 ${middle}S450 ${other} 540 ${other}S630 ${right} 720 ${right}V${HEIGHT}H0Z`,
		paint,
	);
}

function road(): string {
	const stones = [
		[60, 208, 10],
		[190, 224, 13],
		[300, 204, 9],
		[404, 228, 12],
		[540, 210, 11],
		[650, 226, 10],
	];
	return (
		`<rect y="188" width="${WIDTH}" height="54" fill="#d9a866"/><rect y="191" width="${WIDTH}" height="48" fill="${linear("#f8e2b0", "#eecb8c")}"/>` +
		each(stones, ([x, y, size]) => oval(x, y, [size, size * 0.4], "#dcb27a")) +
		`<rect y="242" width="${WIDTH}" height="8" fill="#86c957"/>`
	);
}

const placeOnGround = (thing: string, x: number, y: number, scale: number) =>
	place(shadow({ rx: 30, ry: 7 }) + thing, { x, y, scale });
