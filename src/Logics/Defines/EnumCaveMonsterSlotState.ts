/** States of a monster cage. The names come from cargo slots: `eSale` means that the monsters are caught. */
export { EnumStoreCargoSlotState as EnumCaveMonsterSlotState } from "./EnumStoreCargoSlotState";
