/** A server: stands between models and controls in the order of initialisation. */
export class S {
	/** The place to take references to others. */
	OnObtainMVCS(): void {}

	OnInitData(): Promise<void> {
		return Promise.resolve();
	}

	/** Its own data are there. */
	OnRegister(): void {}

	OnUnRegister(): void {}
}
