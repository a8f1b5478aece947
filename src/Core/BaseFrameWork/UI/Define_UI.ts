/** Layers of the screen, from the lowest to the topmost. */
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
	/** All open windows of the layer can be visible at the same time. */
	eCoexistence,
	/** Only the top window of the layer is visible. The others stay open behind it. */
	eMutex,
}

/** Kind of mask that darkens the screen behind a window. */
export enum EnumMaskType {
	eNone,
	/** Mask of the layer, behind all windows of the layer. */
	eShare,
	/** Mask that belongs to the window itself. */
	eSelf,
}

/** Options for opening a window. A plain object with at least one of these fields works too. */
export class WindowOpenParam<Data = unknown> {
	constructor(
		public Data?: Data,
		/** Layer in which the window opens. `eInvalid` stands for the window's default layer. */
		public LayerType = EnumWindowLayerType.eInvalid,
		public IsPlayAnimation = true,
	) {}
}

/** Options for closing a window. A plain object with at least one of these fields works too. */
export class WindowCloseParam {
	constructor(
		public Data?: unknown,
		public IsPlayAnimation = true,
	) {}
}
