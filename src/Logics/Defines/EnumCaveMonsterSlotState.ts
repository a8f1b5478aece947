/**
 * States of a monster cage in a cave. A cage has the same states as a cargo slot in a store. In the state `eSale` the
 * monsters are caught and can be sent to the arena.
 */
export { EnumStoreCargoSlotState as EnumCaveMonsterSlotState } from "./EnumStoreCargoSlotState";
