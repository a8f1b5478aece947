/*
 * Builds three sets of stretchable pictures and merges them into one record keyed by path. Item
 * frames come from the shared cell face, while worker cards and name plates are drawn here by
 * stacking a shadow, a coloured box and a white shine. Sizes and borders are fixed per set, and
 * the colour comes from the id.
 */
import { type Art, darker, lighter, linear, type Picture, QUALITY, radial } from "../Kit";
import { box, plainBox, SHADE } from "../UI/box";
import { cellFace } from "../UI/cellFace";
import { PICTURES } from "./Paths";

const items = PICTURES.quality.ids.map((quality): [string, Picture] => [
	PICTURES.quality.path(quality),
	cellFace(quality),
]);
/**
 * Worker quality ids are one higher than the index in QUALITY, so id 1 takes QUALITY[0]. The name
 * plates below use the same shift.
 */
const cards = PICTURES.workerQuality.ids.map((id): [string, Picture] => [
	PICTURES.workerQuality.path(id),
	{ size: [150, 190], border: [34, 34, 34, 40], draw: () => card(QUALITY[id - 1]) },
]);
const plates = PICTURES.workerNamePlate.ids.map((id): [string, Picture] => [
	PICTURES.workerNamePlate.path(id),
	{ size: [140, 36], border: [26, 12, 26, 14], draw: () => plate(QUALITY[id - 1]) },
]);

/** Frames, cards and name plates in the colours of the qualities. All of them can be stretched. */
export default { group: "UI", pictures: Object.fromEntries([...items, ...cards, ...plates]) } satisfies Art;

function card(colour: string): string {
	// The rim leaves 2 units free at the left, right and top. Its shadow is 4 units lower and ends
	// at 188, still inside the height of 190.
	const rim = { x: 2, y: 2, width: 146, height: 182, radius: 22 };
	const field = { x: 11, y: 11, width: 128, height: 164, radius: 14 };
	const light = radial(lighter(colour, 0.9), lighter(colour, 0.3), { x: 0.5, y: 0.4, radius: 0.75 });
	return (
		plainBox({ ...rim, y: 6 }, SHADE, 0.25) +
		box(rim, linear(lighter(colour, 0.4), darker(colour, 0.32)), { lineWidth: 2.8 }) +
		box(field, light, { line: darker(colour, 0.3), lineWidth: 2 }) +
		plainBox({ x: 16, y: 14.5, width: 118, height: 7, radius: 3.5 }, "#ffffff", 0.5)
	);
}

function plate(colour: string): string {
	const board = { x: 2, y: 2, width: 136, height: 30, radius: 13 };
	return (
		plainBox({ ...board, y: 4.5 }, SHADE, 0.25) +
		box(board, linear(lighter(colour, 0.2), darker(colour, 0.28)), { lineWidth: 2.6 }) +
		plainBox({ x: 12, y: 5, width: 116, height: 8, radius: 4 }, "#ffffff", 0.3)
	);
}
