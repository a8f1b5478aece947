import { TMonster } from "@/Datas/TableConfig";
import type { StorageData_Monster, StorageData_Monster_Info } from "./NetDataStructure";

/** The monsters that were caught, by kind. Those that only a newer version knows stay in the save data, unseen. */
export function monstersOf({ monsterDic }: StorageData_Monster): StorageData_Monster_Info[] {
	return Object.values(monsterDic).filter((monster) => TMonster.getConfig(monster?.tid) && monster.fieldCount >= 0);
}
