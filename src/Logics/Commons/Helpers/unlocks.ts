import { EnumBuild, type EnumSystem, TBuilding, TSystem } from "@/Datas/TableConfig";
import { NetData } from "@/Logics/Managers/NetManager/NetData";

/** The arena opens by itself at its level, the others are bought. */
export function IsUnlockBuilding(buildingId: number): boolean {
	if (buildingId === EnumBuild.eDouShouChang) return IsPlayerReachLevel(TBuilding.getConfig(buildingId)?.unlock_level);
	return NetData.StorageData.build.builds[buildingId]?.unlocks ?? false;
}

/** 0 for a building that is not open. What is neither store nor cave has the level of the heroes' statue. */
export function GetBuildingLevel(buildingId: number): number {
	if (!IsUnlockBuilding(buildingId)) return 0;

	const { buildStore, buildCave, achievement } = NetData.StorageData;
	return buildStore.stores[buildingId]?.level ?? buildCave.caves[buildingId]?.level ?? achievement.level;
}

/** An open building without levels has reached them all. */
export function IsBuildingReachLevel(buildingId: number, level: number): boolean {
	if (!IsUnlockBuilding(buildingId)) return false;
	return !TBuilding.getConfig(buildingId)?.exp_cost.length || GetBuildingLevel(buildingId) >= level;
}

/** Despite its name true when the system is open to the player. */
export function SystemISLock(system: EnumSystem): boolean {
	return IsPlayerReachLevel(TSystem.getConfig(system)?.unlock_level);
}

/** No level is never reached. */
export function IsPlayerReachLevel(level = Number.POSITIVE_INFINITY): boolean {
	return NetData.StorageData.global.playerLevel >= level;
}
