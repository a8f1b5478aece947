export { cat, duck, hen, sleepingCat } from "./animals";
export { arena } from "./arena";
export { bench, boat, fence, garland, hay, lanternPost, signpost, stall, well } from "./furniture";
export { gate } from "./gate";
export { berryBush, flowerBush, lotus, reeds, rock, roseBush } from "./plants";
export { appleTree, bamboo, blossomTree, leafTree, limeTree, mapleTree, pine } from "./trees";
