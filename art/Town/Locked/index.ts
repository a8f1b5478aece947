/*
 * Gives one drawing function without arguments for each name; the arrow functions delay
 * `lockedCave` until they are called.
 */
import { lockedCave } from "../Sights/cave";
import { CAVES } from "../Sights/caves";
import { buildingSite } from "./buildingSite";

export const normal = buildingSite;
export const plg1 = () => lockedCave(CAVES.dragon);
export const xwt1 = () => lockedCave(CAVES.turtle);
export const lys1 = () => lockedCave(CAVES.flame);
export const zqt1 = () => lockedCave(CAVES.bird);
