/** Where a hero or a monster is shown; equal to the keys of `TRoleScale`. */
export enum EnumWhereSpawn {
	eHeroInResort = 1,
	eHeroInBuildStoreLine = 2,
	eMonsterInResort = 3,
	eMonsterInBuildCaveCapture = 4,
	eMonsterInBuildCaveFree = 5,
}
