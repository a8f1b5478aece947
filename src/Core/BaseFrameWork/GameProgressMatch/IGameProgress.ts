/** Step of the game's start-up. */
export interface IGameProgress {
	/** Called when this step has become the current step. `lastKey` is the key of the previous step. */
	OnEnter(lastKey?: number): Promise<void> | void;
	OnUpdate(dt: number): void;
	/** Called before the next step begins. The next step waits for the returned promise. */
	OnLeave(): Promise<void> | void;
}
