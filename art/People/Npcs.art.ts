import type { Art } from "../Kit";
import { animatePerson } from "./animatePerson";
import { MOVEMENTS } from "./movements";
import { TOWNSFOLK } from "./townsfolk";

/** Idle animation of the sponsor. */
export default {
	group: "Npcs",
	...animatePerson("Games/NPC/sponsor_idle", TOWNSFOLK.sponsor, MOVEMENTS.idle),
} satisfies Art;
