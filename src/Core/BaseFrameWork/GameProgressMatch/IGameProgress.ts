/** A step of the start-up. */
export interface IGameProgress {
	/** It has become the current step; the key is that of the one before. */
	OnEnter(lastKey?: number): Promise<void> | void;
	OnUpdate(dt: number): void;
	/** Another step is wanted. This one stays current until the answer settles. */
	OnLeave(): Promise<void> | void;
}
