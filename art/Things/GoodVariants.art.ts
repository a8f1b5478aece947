import { type Art, dot, lite, type Picture, QUALITY, radial } from "../Kit";
import { GOODS } from "./goods";
import { PICTURES } from "./Paths";
import { sparkles } from "./sparkles";
import { pictureOf } from "./Thing";

const pictures: Record<string, Picture> = {};
for (const [index, { draw }] of GOODS.entries()) {
	for (const quality of [1, 2, 3, 4]) {
		const variant = (Math.floor(index / 4) + 1) * 100 + ((index % 4) + 1) * 10 + quality;
		pictures[PICTURES.good.path(variant)] = pictureOf(() => light(quality) + draw() + sparkles(quality - 1));
	}
}

/** What the stores make of each good, in four qualities. */
export default { group: "Goods", pictures } satisfies Art;

/** The better a good, the more it shines. */
function light(quality: number): string {
	if (quality === 1) return "";

	const colour = lite(QUALITY[quality], 0.4);
	return dot(0, 0, 35, radial(`${colour}ff`, `${colour}00`, { x: 0.5, y: 0.5, radius: 0.5 }));
}
