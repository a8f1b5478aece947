import { EnumBuild, type EnumSystem, TBuilding, TSystem } from "@/Datas/TableConfig";
import { NetData } from "@/Logics/Managers/NetManager/NetData";

/** Returns whether the building is open. For the arena, this depends only on the player's level. */
export function IsUnlockBuilding(buildingId: number): boolean {
	if (buildingId === EnumBuild.eDouShouChang) return IsPlayerReachLevel(TBuilding.getConfig(buildingId)?.unlock_level);
	return NetData.StorageData.build.builds[buildingId]?.unlocks ?? false;
}

/** Returns the level of a store, a cave or the hero statue. Returns 0 if the building is not open. */
export function GetBuildingLevel(buildingId: number): number {
	if (!IsUnlockBuilding(buildingId)) return 0;

	const { buildStore, buildCave, achievement } = NetData.StorageData;
	return buildStore.stores[buildingId]?.level ?? buildCave.caves[buildingId]?.level ?? achievement.level;
}

/**
 * Returns whether the building is open and has at least this level. For a building without levels, only checks whether
 * the building is open.
 */
export function IsBuildingReachLevel(buildingId: number, level: number): boolean {
	if (!IsUnlockBuilding(buildingId)) return false;
	return !TBuilding.getConfig(buildingId)?.exp_cost.length || GetBuildingLevel(buildingId) >= level;
}

/** Returns true if the system is open to the player, despite the name. */
export function SystemISLock(system: EnumSystem): boolean {
	return IsPlayerReachLevel(TSystem.getConfig(system)?.unlock_level);
}

/** Returns whether the player has at least this level. Returns false if `level` is undefined. */
export function IsPlayerReachLevel(level = Number.POSITIVE_INFINITY): boolean {
	return NetData.StorageData.global.playerLevel >= level;
}
