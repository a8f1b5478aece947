import { sealed } from "../Sights/cave";
import { CAVES } from "../Sights/caves";
import { buildingSite } from "./buildingSite";

export const normal = buildingSite;
export const plg1 = () => sealed(CAVES.dragon);
export const xwt1 = () => sealed(CAVES.turtle);
export const lys1 = () => sealed(CAVES.flame);
export const zqt1 = () => sealed(CAVES.bird);
