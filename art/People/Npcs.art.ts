import type { Art } from "../Kit";
import { animatePerson } from "./animatePerson";
import { MOVEMENTS } from "./movements";
import { TOWNSFOLK } from "./townsfolk";

const sponsor = animatePerson("Games/NPC/sponsor_idle", TOWNSFOLK.sponsor, MOVEMENTS.idle);
const trader = animatePerson("Games/NPC/trader_idle", TOWNSFOLK.trader, MOVEMENTS.idle);
const guide = animatePerson("Games/NPC/guide_idle", TOWNSFOLK.guide, MOVEMENTS.idle);

/** People who stand in the town, and the girl who brings news to the player. */
export default {
	group: "Npcs",
	pictures: { ...sponsor.pictures, ...trader.pictures, ...guide.pictures },
	clips: { ...sponsor.clips, ...trader.clips, ...guide.clips },
} satisfies Art;
