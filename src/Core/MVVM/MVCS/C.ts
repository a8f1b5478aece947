/** A control: acts on models, frame by frame if need be. */
export class C {
	/** The place to take references to others: just before `OnInitData`. */
	OnObtainMVCS(): void {}

	OnInitData(): Promise<void> {
		return Promise.resolve();
	}

	/** Its own data are there; others may still be busy. */
	OnRegister(): void {}

	/** The container has ended. */
	OnUnRegister(): void {}

	/** Each frame, once everybody is there. */
	OnUpdate(_dt: number): void {}

	/** Each frame after all updates. */
	OnLateUpdate(): void {}
}
