import type { Art, Picture } from "../../Kit";
import { GROUND_TILES } from "../GroundTiles";
import { MAP, MAP_HEIGHT } from "../MapFrame";
import { gardens } from "./gardens";
import { grass, tuftsAndFlowers } from "./grass";
import { hills } from "./hills";
import { bridge, river } from "./river";
import { roads } from "./roads";

/** Pictures of the ground under the town. The ground is cut into tiles because it is too large for one texture. */
export default {
	group: "Ground",
	isNeverEnlarged: true,
	pictures: Object.fromEntries(GROUND_TILES.map((tile) => [tile.picture, tilePicture(tile)])),
} satisfies Art;

let land = "";

function tilePicture({ left, top, width, height }: (typeof GROUND_TILES)[number]): Picture {
	return { size: [MAP.width, MAP_HEIGHT], part: [left, top, width, height], draw: wholeLand };
}

function wholeLand(): string {
	land ||= grass() + gardens() + river() + roads() + bridge() + hills() + tuftsAndFlowers();
	return land;
}
