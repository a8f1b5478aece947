import type { GameMgr } from "./GameMgr";

/** Base class for managers of the town scene. `GameMgr` creates them and calls their `On…` functions. */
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
