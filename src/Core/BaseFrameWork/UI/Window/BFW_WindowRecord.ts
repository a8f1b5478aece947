import { logFailure } from "@/Engine/Log";
import type { Prefab } from "@/Engine/Prefab/Prefab";
import { engine } from "@/Engine/Running";
import { EnumMaskType, EnumWindowLayerType, type WindowCloseParam, type WindowOpenParam } from "../Define_UI";
import type { BFW_Window } from "./BFW_Window";
import type { WindowAction } from "./WindowAction";

type Hook = Exclude<{ [K in keyof BFW_Window]: K extends `On${string}` ? K : never }[keyof BFW_Window], "OnLoad">;

/** State of one window. The window manager has one record for each window. */
export class BFW_WindowRecord {
	/** True after the prefab has been instantiated and `OnLoad` has finished. */
	isLoaded = false;
	isLoading = false;
	/** Callbacks that are called when the loading has ended, even if it has failed. */
	loadingCbList: ((window: BFW_Window) => void)[] = [];
	prefab: Prefab | null = null;
	/** Opacity of the root node in the prefab, from 0 to 255. */
	alpha = 0;

	/** True from the end of the open action to the end of the close action. */
	isOpening = false;
	/** True if the window has been open at least once since the game started. */
	isOpened = false;
	/** True if the window is open and not hidden by another window of its layer. */
	isShowing = false;
	/** True if another window of the layer hides this window. Only valid while this window is opening or open. */
	isCovered = false;
	isClosing = false;
	openingWindowLayerType = EnumWindowLayerType.eInvalid;

	// Options of the latest request to open the window. A request to close the window replaces only
	// `controlIsPlayAnimation` and `controlData`.
	controlWindowLayerType = EnumWindowLayerType.eInvalid;
	controlIsPlayAnimation = true;
	controlData: unknown;

	readonly defaultWindowLayerType: EnumWindowLayerType;
	readonly defaultMaskType: EnumMaskType;
	readonly defaultIsBlockInput: boolean;
	private mSequence = 0;

	constructor(readonly window: BFW_Window) {
		this.defaultWindowLayerType = window.LayerType;
		this.defaultMaskType = window.MaskType;
		this.defaultIsBlockInput = window.IsBlockInput;
	}

	get WindowLayer(): EnumWindowLayerType {
		return this.controlWindowLayerType || this.defaultWindowLayerType;
	}

	get HasShareMask(): boolean {
		return this.defaultMaskType === EnumMaskType.eShare;
	}

	get IsSelfMask(): boolean {
		return this.defaultMaskType === EnumMaskType.eSelf;
	}

	get IsBlockInput(): boolean {
		return this.defaultIsBlockInput;
	}

	get Data(): unknown {
		return this.controlData;
	}

	get IsPlayAnimation(): boolean {
		return this.controlIsPlayAnimation;
	}

	/** Stores the options for opening. `param` is the window's data or an object like `WindowOpenParam`. */
	SetOpenParam(param: unknown): void {
		const isRecord = hasAnyOf(param, ["LayerType", "IsPlayAnimation", "Data"]);
		const { Data, LayerType, IsPlayAnimation } = (isRecord ? param : { Data: param }) as Partial<WindowOpenParam>;
		this.controlWindowLayerType = LayerType ?? EnumWindowLayerType.eInvalid;
		this.controlIsPlayAnimation = IsPlayAnimation ?? true;
		this.controlData = Data;
	}

	SetCloseParam(param: unknown): void {
		const isRecord = hasAnyOf(param, ["IsPlayAnimation", "Data"]);
		const { Data, IsPlayAnimation } = (isRecord ? param : { Data: param }) as Partial<WindowCloseParam>;
		this.controlIsPlayAnimation = IsPlayAnimation ?? true;
		this.controlData = Data;
	}

	/** Begins an opening or a closing. The returned function returns false after a later opening or closing has begun. */
	BeginSequence(): () => boolean {
		this.window.EndListeners();
		const sequence = ++this.mSequence;
		return () => sequence === this.mSequence;
	}

	/** Calls a function of the window. Catches errors, so that a faulty window can still be closed. */
	Call(hook: Hook, ...args: unknown[]): void {
		try {
			(this.window[hook] as (...args: unknown[]) => void)(...args);
		} catch (error) {
			logFailure(`${hook} of window <${this.window.Key}>`, error);
		}
	}

	async Play(name: "PlayOpenAction" | "PlayCloseAction"): Promise<void> {
		const action: WindowAction = this.window.Action;
		action.IsPlaying = true;
		try {
			await action[name]();
		} catch (error) {
			logFailure(`${name} of window <${this.window.Key}>`, error);
		}
	}

	/** Sets the opacity of the window's node. Stops running fades, which would change the opacity again. */
	SetOpacity(opacity: number): void {
		engine.tweens.stopAllOf(this.window.Node);
		this.window.Node.opacity = opacity;
	}
}

function hasAnyOf(param: unknown, keys: readonly string[]): boolean {
	return typeof param === "object" && param !== null && keys.some((key) => key in param);
}
