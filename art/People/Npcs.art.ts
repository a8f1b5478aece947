import type { Art } from "../Kit";
import { animatePerson } from "./animatePerson";
import { MOVEMENTS } from "./movements";
import { TOWNSFOLK } from "./townsfolk";

const sponsor = animatePerson("Games/NPC/sponsor_idle", TOWNSFOLK.sponsor, MOVEMENTS.idle);
const trader = animatePerson("Games/NPC/trader_idle", TOWNSFOLK.trader, MOVEMENTS.idle);
const guide = animatePerson("Games/NPC/guide_idle", TOWNSFOLK.guide, MOVEMENTS.idle);

/** Idle animations of the sponsor, the trader and the guide. */
export default {
	group: "Npcs",
	pictures: { ...sponsor.pictures, ...trader.pictures, ...guide.pictures },
	clips: { ...sponsor.clips, ...trader.clips, ...guide.clips },
} satisfies Art;
