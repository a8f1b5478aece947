import { buildings } from "../../../art/Sounds/Effects/buildings";
import { rewards } from "../../../art/Sounds/Effects/rewards";
import { town } from "../../../art/Sounds/Effects/town";

/** By the names by which the game asks for them. */
export const effects = { ...rewards, ...buildings, ...town };
