import type { GameMgr } from "./GameMgr";

/** Base class of the town scene's managers. `GameMgr` creates them and calls their `On…` methods. */
export abstract class ABS_SubMgr {
	constructor(protected readonly mGameMgr: GameMgr) {}

	OnStart(): Promise<void> {
		return Promise.resolve();
	}

	OnUpdate(_dt: number): void {}

	OnDispose(): void {}

	OnPause(): void {}

	OnResume(): void {}
}
