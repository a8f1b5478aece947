export { door, latticeWindow, openFront } from "./openings";
export { roof } from "./roof";
export { standing } from "./standing";
export { awning, banner, emblem, lantern, pennants, plaque } from "./trimmings";
export { pillar, steps, wall } from "./walls";
export { anvil, barrel, cauldron, chimney, crate, hayBale, sack } from "./yard";
