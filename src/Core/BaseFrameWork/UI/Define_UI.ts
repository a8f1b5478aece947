/** From the lowest to the topmost. */
export enum EnumWindowLayerType {
	/** No layer. */
	eInvalid,
	eFirstUI,
	eFirstFixedUI,
	eSecondUI,
	eSecondFixedUI,
	eThirdUI,
	eThirdFixedUI,
	ePopup,
	eUIEffect,
	eGuide,
	eTop,
}

export enum EnumWindowRelationType {
	/** The layer's windows are open side by side. */
	eCoexistence,
	/** The layer is a stack, and only its top window is seen. */
	eMutex,
}

/** What darkens the screen beneath a window. */
export enum EnumMaskType {
	eNone,
	/** The layer's mask, beneath all its windows. */
	eShare,
	/** The window's own. */
	eSelf,
}

/** How a window is to be opened. A plain object with any of these keys will do. */
export class WindowOpenParam<Data = unknown> {
	constructor(
		public Data?: Data,
		/** `eInvalid` means the window's own layer. */
		public LayerType = EnumWindowLayerType.eInvalid,
		public IsPlayAnimation = true,
	) {}
}

/** How a window is to be closed. */
export class WindowCloseParam {
	constructor(
		public Data?: unknown,
		public IsPlayAnimation = true,
	) {}
}
