/** Tells the player's tasks what happens in town. There are no tasks yet. */
export class TaskManager {
	HeroKillMonster(_heroId: number, _monsterId: number): void {}

	HeroLeave(_heroId: number): void {}

	DealWithMen(): void {}

	DealWithPostStation(): void {}

	HeroBuyCargo(_heroId: number, _gold: number): void {}

	FindHero(_heroIds: readonly number[]): void {}

	SetAutoProduct(_buildingId: number): void {}

	SellToMarket(): void {}
}
