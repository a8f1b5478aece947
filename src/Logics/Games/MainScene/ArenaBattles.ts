/** Fights between heroes and monsters. There are none yet: a hero who finds no monster leaves the arena after his wait. */
export class ArenaBattles {
	/** Whether the hero has found a monster and goes to meet it. */
	ReadyGoToBattle(_heroUid: number): boolean {
		return false;
	}

	CheckReadyBattleRole(): void {}

	AttackMonster(_heroUid: number, _monsterUid: number, _damage: number): void {}
}
