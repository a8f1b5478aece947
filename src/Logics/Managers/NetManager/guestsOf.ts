import { TBuilding, THero, THeroTargetEvent } from "@/Datas/TableConfig";
import type { StorageData_Hero, StorageData_Hero_Info } from "./NetDataStructure";

/**
 * The heroes of the town. Whom a newer version of the game has sent somewhere that this one doesn't know, or whose record
 * is damaged, is none of them: he stays in the save data, unseen, for a version that can guide him.
 */
export function guestsOf({ heroDic }: StorageData_Hero): StorageData_Hero_Info[] {
	return Object.values(heroDic).filter(isGuest);
}

function isGuest(hero: StorageData_Hero_Info | null): boolean {
	if (!hero || !THero.getConfig(hero.tid) || !Array.isArray(hero.needTargetList)) return false;

	const buildings = [hero.lastTargetBuildingTid, hero.curTargetBuildingTid, hero.curBuildTid];
	return (
		buildings.every((id) => TBuilding.getConfig(id)) &&
		hero.needTargetList.every((wish) => THeroTargetEvent.getConfig(wish?.tid))
	);
}
