import { TMonster } from "@/Datas/TableConfig";
import type { StorageData_Monster, StorageData_Monster_Info } from "./NetDataStructure";

/**
 * Returns the player's monsters, one record for each kind. Leaves out monsters from a newer version of the game, and
 * records whose `fieldCount` is missing or negative.
 */
export function knownMonstersOf({ monsterDic }: StorageData_Monster): StorageData_Monster_Info[] {
	return Object.values(monsterDic).filter((monster) => TMonster.getConfig(monster?.tid) && monster.fieldCount >= 0);
}
