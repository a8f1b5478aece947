import { type Art, area, dot, outlined, PALETTE, type Picture, place, shaded } from "../Kit";
import { drawMonsterGroup } from "../Monsters/groups";
import { GOODS } from "./goods";
import { PICTURES } from "./Paths";
import { SPOILS } from "./spoils";
import { itemPicture } from "./Thing";

/** Monster groups for the wishes 117 to 121: all monsters of one cave, or all monsters of the town. */
const WIDE_GROUPS = [19, 22, 25, 28, 32];

const pictures: Record<string, Picture> = {};
for (const id of PICTURES.wish.ids) {
	pictures[PICTURES.wish.path(id)] = itemPicture(
		() => place(drawWishObject(id), { x: -4, y: 4, scale: 0.88 }) + newMark(),
	);
}

export default { group: "Wishes", isAlsoShownSmall: true, pictures } satisfies Art;

function drawWishObject(wish: number): string {
	if (wish === 0) return "";
	if (wish <= GOODS.length) return GOODS[wish - 1].draw();
	if (wish > 200) return SPOILS[wish - 201]();
	return drawMonsterGroup(wish > 116 ? WIDE_GROUPS[wish - 117] : wish - 100);
}

/** Draws an exclamation mark on a red disc at the upper right. This is the mark of a new wish. */
function newMark(): string {
	const call = area("M-2.6 -8h5.2l-.8 10h-3.6Z", "#fff") + dot(0, 5.6, 2.4, "#fff");
	return place(outlined(dot(0, 0, 10.5, shaded(PALETTE.red, 0.45)), 1.5) + call, { x: 25, y: -25, scale: 0.85 });
}
