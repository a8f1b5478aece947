/*
 * Fills one record of pictures, keyed by path: two moods by hand, then skills and element stones
 * by their position in their lists. Moods and skills share the item format, while stones get a
 * smaller 48 by 48 picture.
 */
import { type Art, outlined, type Picture, place } from "../Kit";
import { ELEMENT_STONES } from "./Objects/elements";
import { angryFace, happyFace } from "./Objects/moods";
import { drawSkill, SKILLS } from "./Objects/skills";
import { PICTURES } from "./Paths";
import { itemDrawing, itemPicture } from "./Thing";

const pictures: Record<string, Picture> = {
	[PICTURES.emoji.path(1)]: itemPicture(itemDrawing(happyFace)),
	[PICTURES.emoji.path(2)]: itemPicture(itemDrawing(angryFace)),
};
// The position sets the file number: the first skill becomes "skill_icon_1". Reordering `SKILLS`
// swaps icons.
for (const [index, skill] of SKILLS.entries()) {
	pictures[PICTURES.skill.path(index + 1)] = itemPicture(itemDrawing(() => drawSkill(skill)));
}
for (const [index, stone] of ELEMENT_STONES.entries()) {
	pictures[PICTURES.element.path(index + 1)] = {
		size: [48, 48],
		origin: [24, 24],
		// The outline goes on after scaling, so it stays 1.7 wide instead of shrinking by 0.45.
		draw: () => outlined(place(stone(), { scale: 0.45 }), 1.7),
	};
}

/** Pictures of skills, elements and the moods of heroes. */
export default { group: "Signs", isAlsoShownSmall: true, pictures } satisfies Art;
