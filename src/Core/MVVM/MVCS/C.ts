/** Base class of controls. Controls are initialised after all models and servers. */
export class C {
	/** Called just before `OnInitData`. Gets the models and other controls that this control uses. */
	OnObtainMVCS(): void {}

	OnInitData(): Promise<void> {
		return Promise.resolve();
	}

	/** Called when the data of this control is ready. Other controls may not be ready yet. */
	OnRegister(): void {}

	/** Called when all models and controls are removed. */
	OnUnRegister(): void {}

	/** Called in each frame. The calls begin when `MVCS.Create` has finished. */
	OnUpdate(_dt: number): void {}

	/** Called in each frame, after `OnUpdate` of all controls. */
	OnLateUpdate(): void {}
}
