import { type Art, type Picture, place } from "../Kit";
import { BUILDING_PICTURE } from "../Map/Signs";
import { glow } from "./Glow";
import * as locked from "./Locked";
import { arena } from "./Scenery";
import * as shops from "./Shops";
import * as sights from "./Sights";

/** Buildings are drawn in small units; their pictures are this much larger, since the map shows them at 0.7 of their size. */
const SCALE = 1.5;

const art: Required<Pick<Art, "pictures">> = { pictures: {} };

for (const [name, draw] of Object.entries({ ...shops, ...sights })) {
	art.pictures[`Images/Map/Build/${name}`] = picture(draw);
	art.pictures[`Images/Map/Glow/${name}`] = picture(() => glow(draw()));
}

/** The states' names are those of the building table. */
for (const [state, draw] of Object.entries(locked)) art.pictures[`Images/Map/Locked/${state}`] = picture(draw);

/** Stands in windows only: on the map the arena is part of the scenery, and larger. */
art.pictures["Images/Map/Build/arena"] = picture(() => place(arena(), { scale: 0.55 }));

export default { group: "Town", isNeverEnlarged: true, ...art } satisfies Art;

function picture(draw: () => string): Picture {
	const { width, height, foot } = BUILDING_PICTURE;
	return { size: [width, height], origin: [width / 2, height - foot], draw: () => place(draw(), { scale: SCALE }) };
}
