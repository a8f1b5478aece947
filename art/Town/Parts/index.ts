export { building } from "./building";
export { door, latticeWindow, openFront } from "./openings";
export { roof } from "./roof";
export { awning, banner, iconSign, lantern, roundSign, smallFlags } from "./trimmings";
export { pillar, steps, wall } from "./walls";
export { anvil, barrel, cauldron, chimney, crate, hayBale, sack } from "./yard";
