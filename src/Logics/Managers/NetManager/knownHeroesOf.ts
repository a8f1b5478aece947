import { TBuilding, THero, THeroTargetEvent } from "@/Datas/TableConfig";
import type { StorageData_Hero, StorageData_Hero_Info } from "./NetDataStructure";

/** Returns the heroes in the town. Leaves out damaged records, and heroes from a newer version of the game. */
export function knownHeroesOf({ heroDic }: StorageData_Hero): StorageData_Hero_Info[] {
	return Object.values(heroDic).filter(isKnown);
}

function isKnown(hero: StorageData_Hero_Info | null): boolean {
	if (!hero || !THero.getConfig(hero.tid) || !Array.isArray(hero.needTargetList)) return false;

	const buildings = [hero.lastTargetBuildingTid, hero.curTargetBuildingTid, hero.curBuildTid];
	return (
		buildings.every((id) => TBuilding.getConfig(id)) &&
		hero.needTargetList.every((wish) => THeroTargetEvent.getConfig(wish?.tid))
	);
}
