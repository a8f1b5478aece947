import { EnumBuild } from "@/Datas/TableConfig";

/** Ids of the caves where workers catch monsters. */
export const MonsterBuildingIdList: readonly EnumBuild[] = [
	EnumBuild.ePanLongDao,
	EnumBuild.eXuanWuGu,
	EnumBuild.eLieYanShan,
	EnumBuild.eZhuQueTai,
];

export function IsMonsterArenaBuildingId(id: number): boolean {
	return id === EnumBuild.eDouShouChang;
}

export function IsMarketBuildingId(id: number): boolean {
	return id === EnumBuild.eShiChang;
}

export function IsResortDoorBuildingId(id: number): boolean {
	return id === EnumBuild.eCunKou;
}

/** Returns whether `index` can be the index of a staff seat. Staff seats are numbered from 0. */
export function IsRightBuildingClerkBarId(index: number): boolean {
	return index >= 0;
}
