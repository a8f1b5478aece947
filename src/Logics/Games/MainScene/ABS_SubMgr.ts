import type { GameMgr } from "./GameMgr";

/** A part of the town scene. The scene manager makes it, brings it each frame and tells it when the scene rests or ends. */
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
