/** A cage of a cave, which is a place for a batch like any other. In `eSale` its monsters are caught and wait for the arena. */
export { EnumStoreCargoSlotState as EnumCaveMonsterSlotState } from "./EnumStoreCargoSlotState";
