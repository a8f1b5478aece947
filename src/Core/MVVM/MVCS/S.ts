/** Base class of servers. Servers are initialised after all models and before all controls. */
export class S {
	/** Called just before `OnInitData`. In this method, subclasses get the models and other servers that they use. */
	OnObtainMVCS(): void {}

	OnInitData(): Promise<void> {
		return Promise.resolve();
	}

	/** Called when the data of this server is ready. */
	OnRegister(): void {}

	OnUnRegister(): void {}
}
