import { EnumBuild } from "@/Datas/TableConfig";

/** The caves that breed monsters. */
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

/** The places of a building's clerks are numbered from 0. */
export function IsRightBuildingClerkBarId(index: number): boolean {
	return index >= 0;
}
