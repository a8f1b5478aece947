/** A model: knows a part of the game's state and its rules. */
export class M {
	/** Takes the state from the save data. Servers and controls begin when all models have finished. */
	OnInitData(): Promise<void> {
		return Promise.resolve();
	}
}
