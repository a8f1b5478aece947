import type { Art, Picture } from "../Kit";
import { PICTURES } from "../Things/Paths";
import { pictureOf } from "../Things/Thing";
import { drawMonsterGroup, drawTogether } from "./groups";

const pictures: Record<string, Picture> = {};
for (const id of PICTURES.monster.ids) pictures[PICTURES.monster.path(id)] = pictureOf(() => drawTogether([id]));
for (const id of PICTURES.monsterGroup.ids) {
	pictures[PICTURES.monsterGroup.path(id)] = pictureOf(() => drawMonsterGroup(id));
}

export default { group: "MonsterIcons", isShrunk: true, pictures } satisfies Art;
