import { type Art, dot, lighter, type Picture, QUALITY, radial } from "../Kit";
import { GOODS } from "./goods";
import { PICTURES } from "./Paths";
import { sparkles } from "./sparkles";
import { itemPicture } from "./Thing";

const pictures: Record<string, Picture> = {};
for (const [index, { draw }] of GOODS.entries()) {
	for (const quality of [1, 2, 3, 4]) {
		const variant = (Math.floor(index / 4) + 1) * 100 + ((index % 4) + 1) * 10 + quality;
		pictures[PICTURES.good.path(variant)] = itemPicture(() => light(quality) + draw() + sparkles(quality - 1));
	}
}

/** Pictures of all goods, in the four qualities in which the stores sell them. */
export default { group: "Goods", pictures } satisfies Art;

/** Draws a glow behind the goods, in the colour of their quality. Goods of quality 1 have no glow. */
function light(quality: number): string {
	if (quality === 1) return "";

	const colour = lighter(QUALITY[quality], 0.4);
	return dot(0, 0, 35, radial(`${colour}ff`, `${colour}00`, { x: 0.5, y: 0.5, radius: 0.5 }));
}
