import { buildings } from "../../../art/Sounds/Effects/buildings";
import { rewards } from "../../../art/Sounds/Effects/rewards";
import { town } from "../../../art/Sounds/Effects/town";

/** All sound effects, by the names that the game uses. */
export const effects = { ...rewards, ...buildings, ...town };
