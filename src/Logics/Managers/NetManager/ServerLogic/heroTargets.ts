/*
 * Answers yes-or-no questions about the wishes of heroes. A saved wish holds only its own progress
 * and the id of its table row, so questions about its kind first look up that row. Nothing here
 * changes the save data.
 */
import { EnumHeroTargetType, THeroTargetEvent, type THeroTargetEventRow, TMonsterType } from "@/Datas/TableConfig";
import { CommonHelper } from "@/Logics/Commons/CommonHelper";
import { EnumHeroTargetAddInfo, type StorageData_Hero_TargetInfo } from "../NetDataStructure";

export function eventOf({ tid }: StorageData_Hero_TargetInfo): THeroTargetEventRow {
	return THeroTargetEvent.row(tid);
}

/** Returns whether heroes can already have this wish. */
export function isReached({ unlock_building_id, unlock_level }: THeroTargetEventRow): boolean {
	return CommonHelper.IsBuildingReachLevel(unlock_building_id, unlock_level);
}

/**
 * An order of 0 means that the wish is not finished yet.
 */
export function isOpen({ finishOrder }: StorageData_Hero_TargetInfo): boolean {
	return finishOrder === 0;
}

/** Returns whether the hero had this wish before coming to the town. */
export function isInitial({ isAdditional }: StorageData_Hero_TargetInfo): boolean {
	return isAdditional === EnumHeroTargetAddInfo.eInit;
}

export function isSale(target: StorageData_Hero_TargetInfo): boolean {
	return eventOf(target).event_type === EnumHeroTargetType.eSaleItem;
}

export function isFightWith(monsterTid: number, target: StorageData_Hero_TargetInfo): boolean {
	const { event_type, event_type_args } = eventOf(target);
	if (event_type !== EnumHeroTargetType.eBattleMonster) return false;

	// The argument is read as a monster type only after the check above. A type without a table
	// row matches no monster.
	return TMonsterType.getConfig(event_type_args)?.monster_id.includes(monsterTid) ?? false;
}
