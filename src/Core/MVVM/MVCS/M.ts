/** Base class of models. A model holds a part of the game's state and the rules for it. */
export class M {
	/** Reads the state from the save data. Servers and controls begin only after all models have finished. */
	OnInitData(): Promise<void> {
		return Promise.resolve();
	}
}
