/*
 * Registers an icon for each monster and each monster group, under the path that PICTURES gives
 * for its id. Drawing waits until the callback runs.
 */
import type { Art, Picture } from "../Kit";
import { PICTURES } from "../Things/Paths";
import { itemPicture } from "../Things/Thing";
import { drawMonsterGroup, drawMonsters } from "./groups";

const pictures: Record<string, Picture> = {};
for (const id of PICTURES.monster.ids) pictures[PICTURES.monster.path(id)] = itemPicture(() => drawMonsters([id]));
for (const id of PICTURES.monsterGroup.ids) {
	pictures[PICTURES.monsterGroup.path(id)] = itemPicture(() => drawMonsterGroup(id));
}

export default { group: "MonsterIcons", isAlsoShownSmall: true, pictures } satisfies Art;
