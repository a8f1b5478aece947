/** Base class of controls. A control changes the models and runs code in each frame if needed. */
export class C {
	/** Called just before `OnInitData`. The control gets its references to models and other controls here. */
	OnObtainMVCS(): void {}

	OnInitData(): Promise<void> {
		return Promise.resolve();
	}

	/** Called when the data of this control is ready. Other controls may not be ready yet. */
	OnRegister(): void {}

	/** Called when all models and controls are removed. */
	OnUnRegister(): void {}

	/** Called in each frame, after all models and controls have become ready. */
	OnUpdate(_dt: number): void {}

	/** Called in each frame, after `OnUpdate` of all controls. */
	OnLateUpdate(): void {}
}
