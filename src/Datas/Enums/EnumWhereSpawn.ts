/** Places where heroes or monsters are shown. The values are the keys of `TRoleScale`. */
export enum EnumWhereSpawn {
	eHeroInResort = 1,
	eHeroInBuildStoreLine = 2,
	eMonsterInResort = 3,
	eMonsterInBuildCaveCapture = 4,
	eMonsterInBuildCaveFree = 5,
}
