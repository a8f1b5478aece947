/** Base class of models. A model holds a part of the game's state and the rules for it. */
export class M {
	/** Prepares the model. Servers and controls are initialised after all models. */
	OnInitData(): Promise<void> {
		return Promise.resolve();
	}
}
